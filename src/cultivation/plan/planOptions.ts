import { zh } from '@/i18n/zh';

import type { FreeSlot } from '../cultivationSettings';

import type { PlanGenerateRequest } from './planStream';

/** What a plan rests on. */
export const PLAN_BASIS_OPTIONS = {
  state: { title: '当前状态报告', subtitle: '以最近一次体征实测与当前状态为依据' },
  inquiry: { title: '主动探询报告', subtitle: '以 AI 探询得出的五行气质结论为依据' },
  ziwu: { title: '子午流注', subtitle: '依十二时辰经络当令与气血盛衰编排，任务落到对应时辰' },
  solar: { title: '只按节日 / 节气养生', subtitle: '仅依时令节令编排，不采用个人体质与体征' },
} as const;
export type PlanBasis = keyof typeof PLAN_BASIS_OPTIONS;
export const DEFAULT_PLAN_BASIS: PlanBasis = 'inquiry';

type ScheduleOption = {
  title: string;
  subtitle: string;
  /** The hours that are kept free, and those around which they lie; the user's own without them. */
  hours?: { freeSlots: readonly FreeSlot[]; workStart: string; workEnd: string };
};

/** When in the day its tasks fall. */
export const PLAN_SCHEDULE_OPTIONS = {
  follow: { title: '跟随我的作息设置', subtitle: '沿用已保存的工作时段与空闲偏好' },
  morning: {
    title: '晨间调养',
    subtitle: '05:00-09:00，晨起导引、茶饮与吐纳',
    hours: { freeSlots: ['morning', 'forenoon'], workStart: '09:00', workEnd: '18:00' },
  },
  daytime: {
    title: '日间调养',
    subtitle: '09:00-17:00，工间按揉、舒展与饮食',
    // Work lies around the day here, from the evening to the morning.
    hours: { freeSlots: ['forenoon', 'afternoon'], workStart: '18:00', workEnd: '09:00' },
  },
  evening: {
    title: '晚间调养',
    subtitle: '18:00-22:00，放松、泡浴与睡前安神',
    hours: { freeSlots: ['evening', 'night'], workStart: '09:00', workEnd: '18:00' },
  },
} satisfies Record<string, ScheduleOption>;
export type PlanScheduleKey = keyof typeof PLAN_SCHEDULE_OPTIONS;
export const DEFAULT_PLAN_SCHEDULE: PlanScheduleKey = 'follow';

/** How its tasks join those that are there. */
export const PLAN_APPLY_OPTIONS = {
  append: { title: '追加到现有任务', subtitle: '保留已有任务，把本次生成接在后面' },
  replace: { title: '替换之前的任务', subtitle: '清空旧计划任务，只保留本次生成' },
} as const;
export type PlanApplyMode = keyof typeof PLAN_APPLY_OPTIONS;
export const DEFAULT_PLAN_APPLY_MODE: PlanApplyMode = 'append';

/** How long it lasts; a cycle of the user's own has its days beside it. */
export const PLAN_CYCLE_OPTIONS = {
  '7': { days: 7, title: '7天体验', subtitle: '轻量起步，先感受每日调养节奏', badge: '首推' },
  '21': { days: 21, title: '21天习惯养成', subtitle: '完整周期，把调养沉淀成习惯' },
  custom: { days: undefined, title: '自选周期', subtitle: '1-90 天（最长约 3 个月），按自己的节奏安排' },
} as const;
export type PlanCycle = keyof typeof PLAN_CYCLE_OPTIONS;

zh([PLAN_BASIS_OPTIONS, PLAN_SCHEDULE_OPTIONS, PLAN_APPLY_OPTIONS, PLAN_CYCLE_OPTIONS]);

const isKeyOf =
  <Table extends object>(table: Table) =>
  (value: unknown): value is keyof Table =>
    typeof value === 'string' && Object.hasOwn(table, value);
export const isPlanBasis = isKeyOf(PLAN_BASIS_OPTIONS);
export const isPlanScheduleKey = isKeyOf(PLAN_SCHEDULE_OPTIONS);
export const isPlanApplyMode = isKeyOf(PLAN_APPLY_OPTIONS);
export const isPlanCycle = isKeyOf(PLAN_CYCLE_OPTIONS);

export const MOST_PLAN_DAYS = 90;

export function planDaysOf(cycle: PlanCycle, customDays: number): number {
  const { days } = PLAN_CYCLE_OPTIONS[cycle];
  if (days) return days;
  return Number.isNaN(customDays) ? 7 : Math.min(MOST_PLAN_DAYS, Math.max(1, Math.round(customDays)));
}

export const planScheduleFor = (key: PlanScheduleKey): PlanGenerateRequest['schedule'] =>
  (PLAN_SCHEDULE_OPTIONS[key] as ScheduleOption | undefined)?.hours ?? null;

/** What is added to the user's words, for the makers of the plan alone: it stays Chinese. */
export function planSettingInstruction(basis: PlanBasis, schedule: PlanScheduleKey): string {
  const ground = PLAN_BASIS_OPTIONS[basis] ?? PLAN_BASIS_OPTIONS[DEFAULT_PLAN_BASIS];
  const hours = PLAN_SCHEDULE_OPTIONS[schedule] ?? PLAN_SCHEDULE_OPTIONS[DEFAULT_PLAN_SCHEDULE];
  return [
    `计划依据：${ground.title}（${ground.subtitle}）`,
    schedule === 'follow'
      ? '时间安排：沿用我已保存的作息设置'
      : `时间安排：${hours.title}（${hours.subtitle}），任务请集中安排在该时段`,
    basis === 'solar' && '本次不要引用个人体质或体征实测，只按节日与节气养生要旨编排',
    basis === 'ziwu' &&
      '本次按子午流注十二时辰经络当令编排：把调养任务落到对应时辰（如辰时胃经、子时胆经），不编造未采集的体征数据',
  ]
    .filter(Boolean)
    .join('；');
}
