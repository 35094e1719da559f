import { withoutNulls } from '@/core/requests/replyFields';

import { computeAdaptNote, type CultivationSettings } from './cultivationSettings';
import type { CultivationTask, DayTask, TaskSection } from './cultivationTask';
import { PRACTICE_HOURS, practiceHourOf } from './practiceHours';
import { parseStartHour } from './taskTime';
import { taskTypeOf } from './taskTypes';

/** A day of practice as the server computes it. */
export type CultivationDay<Task = CultivationTask> = {
  /** Those of the double-hours. */
  tasks: readonly Task[];
  /** Those that the user or another screen added. */
  customTasks: readonly Task[];
  /** Those of the plan in effect. */
  planTasks: readonly Task[];
  marks: readonly { task_id: CultivationTask['id'] }[];
  lunar: {
    /** The solar term that begins on this day; empty on most. */
    jieqi: string;
    yi: readonly string[];
    ji: readonly string[];
    festivals: readonly string[];
  };
  planMeta?: { day: number; totalDays: number; theme: string; title: string };
  baseTasksHidden: boolean;
};

/** The day as it is shown: what custom and plan tasks lack is filled in, and the latter count among the former. */
export function normalizeDaily(
  day: CultivationDay,
  constitution: string | undefined,
  settings: CultivationSettings,
): CultivationDay<DayTask> {
  const planTasks = day.planTasks.map(withoutNulls).map(normalizePlanTask);
  return {
    ...day,
    tasks: day.tasks.map(withoutNulls).map(withBlocks),
    customTasks: [
      ...day.customTasks.map(withoutNulls).map((task) => normalizeCustomTask(task, constitution, settings)),
      ...planTasks,
    ],
    planTasks,
  };
}

const NO_STANDARD = { practiceTime: '', related: '', taboo: '', extended: '' };

const withBlocks = (task: CultivationTask): DayTask => ({
  ...task,
  timeRange: task.timeRange ?? '',
  sections: task.sections ?? [],
  standard: { ...NO_STANDARD, ...task.standard },
});

export function normalizeCustomTask(
  task: CultivationTask,
  constitution: string | undefined,
  settings: CultivationSettings,
): DayTask {
  const { practiceTime = '', standard } = task;
  const type = taskTypeOf(task.taskType);
  const startHour = task.startHour ?? parseStartHour(practiceTime, type.startHour);
  const shichen = task.shichen || practiceHourOf(startHour).name;
  const hours = PRACTICE_HOURS.find(({ name }) => name === shichen) ?? practiceHourOf(6);
  const meridian = task.meridian || hours.meridian;
  const meridianDesc =
    task.meridianDesc || (PRACTICE_HOURS.find((hours) => hours.meridian === meridian)?.about ?? '');
  const when = practiceTime ? `建议在 ${practiceTime} 执行` : '按提示时段执行';
  return {
    ...task,
    startHour,
    shichen,
    meridian,
    timeRange: task.timeRange || hours.range,
    adaptNote: isPlaceholderAdaptNote(task.adaptNote)
      ? computeAdaptNote(constitution, settings)
      : task.adaptNote,
    sections: withOneSource(task.sections ?? []),
    meridianDesc,
    standard: {
      practiceTime: standard?.practiceTime || practiceTime,
      related:
        standard?.related || `${meridianDesc}。本任务由 AI 养生方案按你的体质与当日作息定制，${when}。`,
      taboo: standard?.taboo || type.taboo,
      extended:
        standard?.extended ||
        '本任务来自 AI 养生方案，执行印记与数据回传将在气质社群沉淀，供同气相求的同修参考',
    },
    taskType: task.taskType || '日常养生',
    taskName: task.taskName || task.taskBrief || '养生任务',
  };
}

/** A note that only tells where the task came from says nothing about the person. */
export const isPlaceholderAdaptNote = (note?: string): boolean =>
  !note?.trim() || /AI|方案|每日坚持|生成|对话|自动/i.test(note);

const SOURCE = '任务来源';

/** Puts the text that a task was made from at the end, once. */
function withOneSource(sections: readonly TaskSection[]): TaskSection[] {
  const fullText = sections.find((section) => section.fullText)?.fullText;
  const own = sections.filter((section) => section.label !== SOURCE && !section.fullText);
  return fullText
    ? [...own, { label: SOURCE, value: '来自 AI 养生方案（点击展开查看原文）', fullText }]
    : own;
}

export function normalizePlanTask(task: CultivationTask): DayTask {
  const focus = task.standard?.related?.replace(/^当日调养重点[:：]\s*/, '').trim();
  return {
    ...withBlocks(task),
    adaptNote: focus || task.taskBrief?.trim() || '顺应时辰经气，循序渐进',
    sections: (task.sections ?? []).filter(({ label }) => label !== SOURCE),
  };
}

/** One day of the month's overview. */
export type CultivationMonthDay = {
  /** "2026-03-09". */
  date: string;
  /** The day's name in the lunar calendar. */
  sub?: string;
  markCount?: number;
  /** Short names of the tasks that were done, and of those that the plan has. */
  briefs?: readonly string[];
  planBriefs?: readonly string[];
  planTaskCount?: number;
  planDoneCount?: number;
  /** false outside the plan's days. */
  planInRange?: boolean;
};

export type PlanMarkState = {
  hasPlan: boolean;
  allDone: boolean;
  inRange: boolean;
  total: number;
  done: number;
};

/** How a day stands to the plan, as the calendar marks it. */
export function planMarkState(day?: CultivationMonthDay): PlanMarkState {
  const { planTaskCount: total = 0, planDoneCount: done = 0, planInRange: inRange = true } = day ?? {};
  return total
    ? { hasPlan: true, allDone: done >= total, inRange, total, done }
    : { hasPlan: false, allDone: false, inRange: true, total: 0, done: 0 };
}
