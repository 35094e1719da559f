import type { CustomTaskInput } from '@/cultivation/customTasks';

import type { WellnessAdviceItem } from './adviceRecords';

const MOST_STEPS = 5;
const LONGEST_STEP = 60;

/** An advice as a task of the calendar. */
export function taskOf(item: WellnessAdviceItem): CustomTaskInput {
  const { name, brief, taskType, practiceTime, effectLabel, taboo = '' } = item;
  const sections = item.sections ?? [];
  const valueUnder = (words: RegExp) => sections.find(({ label }) => words.test(label))?.value ?? '';
  const toDo = sections.filter(({ label }) => /做|步骤|流程|How/.test(label));
  return {
    taskName: name,
    taskBrief: brief,
    taskType,
    practiceTime,
    effectLabel,
    steps: (toDo.length ? toDo : sections).flatMap(({ value }) => stepsIn(value ?? '')).slice(0, MOST_STEPS),
    materials: valueUnder(/材料|配比|用料|组成|You need/),
    principle: valueUnder(/要旨|原理|提要|功效/),
    taboo,
  };
}

const stepsIn = (text: string) =>
  text
    .split(/[；;\r\n]/)
    .map((step) => step.trim().replace(/^[0-9]+\s*[.、)．]\s*/, ''))
    .filter(Boolean)
    .map((step) => step.slice(0, LONGEST_STEP));
