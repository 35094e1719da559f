import { withoutNulls } from '@/core/requests/replyFields';
import { inReadersClock } from '@/i18n/timeOfDay';
import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { computeAdaptNote, type CultivationSettings } from './cultivationSettings';
import type { CultivationTask, DayTask, TaskSection } from './cultivationTask';
import { PRACTICE_HOURS, practiceHourIn } from './practiceHours';
import { parseStartHour } from './taskTime';
import { tabooOfType } from './taskTypes';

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
  /** The plan that rests: when it goes on, and with which of its days. */
  planPause?: { title: string; until: string; day: number };
  /** The plan that has just come to its end, and how many of its tasks were done. */
  planOver?: { title: string; total: number; done: number };
  baseTasksHidden: boolean;
};

/** The day as it is shown: what custom and plan tasks lack is filled in, and the latter count among the former. */
export function normalizeDaily(
  day: CultivationDay,
  constitution: string | undefined,
  settings: CultivationSettings,
  t: Translate,
): CultivationDay<DayTask> {
  const planTasks = day.planTasks.map(withoutNulls).map(normalizePlanTask);
  return {
    ...day,
    tasks: day.tasks.map(withoutNulls).map(withBlocks),
    customTasks: [
      ...day.customTasks
        .map(withoutNulls)
        .map((task) => normalizeCustomTask(task, constitution, settings, t)),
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
  t: Translate,
): DayTask {
  const { practiceTime = '', standard } = task;
  // Without a time of its own it has no double-hour either.
  const hours = PRACTICE_HOURS.find(({ name }) => name === task.shichen) ?? practiceHourIn(practiceTime);
  const meridian = task.meridian || hours?.meridian;
  const meridianDesc = task.meridianDesc || PRACTICE_HOURS.find((one) => one.meridian === meridian)?.about;
  const why = practiceTime
    ? tpl(t, '本任务由 AI 养生方案按你的体质与当日作息定制，建议在 {time} 执行。', {
        time: inReadersClock(t(practiceTime)),
      })
    : t('本任务由 AI 养生方案按你的体质与当日作息定制。');
  return {
    ...task,
    startHour: task.startHour ?? parseStartHour(practiceTime),
    shichen: task.shichen || hours?.name,
    meridian,
    timeRange: task.timeRange || (hours?.range ?? ''),
    adaptNote: isPlaceholderAdaptNote(task.adaptNote)
      ? computeAdaptNote(constitution, settings, t)
      : task.adaptNote,
    sections: withOneSource(task.sections ?? []),
    meridianDesc,
    standard: {
      practiceTime: standard?.practiceTime || practiceTime,
      related:
        standard?.related || (meridianDesc ? tpl(t, '{about}。{why}', { about: t(meridianDesc), why }) : why),
      taboo: standard?.taboo || task.taboo || tabooOfType(task.taskType),
      extended:
        standard?.extended ||
        zh('本任务来自 AI 养生方案；完成后留下的印记只有你自己看得到，想给同修参考时再分享到气场'),
    },
    taskType: task.taskType || zh('日常养生'),
    taskName: task.taskName || task.taskBrief || zh('养生任务'),
  };
}

/** A note that only tells where the task came from says nothing about the person. */
export const isPlaceholderAdaptNote = (note?: string): boolean =>
  !note?.trim() || /AI|方案|每日坚持|生成|对话|自动/i.test(note);

const SOURCE = zh('任务来源');

/** Puts the text that a task was made from at the end, once. */
function withOneSource(sections: readonly TaskSection[]): TaskSection[] {
  const fullText = sections.find((section) => section.fullText)?.fullText;
  const own = sections.filter((section) => section.label !== SOURCE && !section.fullText);
  return fullText
    ? [...own, { label: SOURCE, value: zh('来自 AI 养生方案（点击展开查看原文）'), fullText }]
    : own;
}

export function normalizePlanTask(task: CultivationTask): DayTask {
  const focus = task.standard?.related?.replace(/^(?:当日调养重点|Today’s focus)[:：]\s*/, '').trim();
  // What is to be done stands above it already.
  const isNews = focus && focus !== task.taskBrief?.trim();
  return {
    ...withBlocks(task),
    adaptNote: isNews ? focus : zh('顺应时辰经气，循序渐进'),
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
