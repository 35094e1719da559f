import { listed } from '@/i18n/joined';
import type { Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { FREE_SLOTS, workTypeLabel, type WorkSchedule } from '../cultivationSettings';

/** What a request can rest on: the name that is ticked, and what the assistant is then asked to do. */
export const AI_BAR_BASES = {
  inquiry: {
    label: zh('AI探询辨证 · 生命状态报告'),
    asks: zh('请结合我的 AI 探询辨证结论与生命状态报告（体质分型、当前健康状态、异常指标）来定制方案；'),
  },
  shichen: {
    label: zh('当前时辰状态数据'),
    asks: zh('请结合当前时辰状态数据（五运六气、节气、当日天气与时辰宜忌）来定制方案；'),
  },
  schedule: {
    label: zh('工作生活时间安排'),
    asks: zh(
      '请结合我每天的工作生活时间安排（职业状态、工作时段、空闲时段）把任务细分到合适的当前时辰与具体做法；',
    ),
  },
} as const;
export type AiBarBasis = keyof typeof AI_BAR_BASES;
export const AI_BAR_BASIS_KEYS = Object.keys(AI_BAR_BASES) as AiBarBasis[];

export const AI_BAR_SUGGESTIONS = zh([
  '帮我安排今天的空闲时间',
  '今天要加班，帮我调整计划',
  '最近睡眠不太好，怎么调理',
]);

type BarRequest = {
  words: string;
  bases: readonly AiBarBasis[];
  /** Holds for this request alone. */
  schedule?: WorkSchedule;
};

/** All of a request as one text; empty when nothing was asked. */
export function requestText({ words, bases, schedule }: BarRequest, t: Translate): string {
  // They stand in the order of the table, whichever was ticked first.
  const rows = AI_BAR_BASIS_KEYS.filter((key) => bases.includes(key)).map((key) => AI_BAR_BASES[key]);
  const basis =
    rows.length > 0 &&
    `${t('【定制依据】')}${listed(
      t,
      rows.map(({ label }) => label),
    )}\n${rows.map(({ asks }) => t(asks)).join('')}`;
  return [basis, schedule && timeLine(schedule, t), words.trim()].filter(Boolean).join('\n');
}

function timeLine(schedule: WorkSchedule, t: Translate): string {
  const { workStart, workEnd, freeSlots, freeRanges } = schedule;
  const free = [
    ...freeSlots.flatMap((key) => (Object.hasOwn(FREE_SLOTS, key) ? [t(FREE_SLOTS[key].label)] : [])),
    ...freeRanges.map(({ start, end }) => `${start}-${end}`),
  ].join(t('、'));
  return [
    t('【时间安排】职业：') + t(workTypeLabel(schedule)),
    `${t('，工作时间')}${workStart}-${workEnd}`,
    t('，空闲时段：') + (free || t('未选择')),
  ].join('');
}
