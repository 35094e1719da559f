import { SCORES } from '@/core/chart/chartSeries';
import { CONTROLS, GENERATES, isElement } from '@/almanac/fiveElements';
import { clockOf, fmtDate } from '@/almanac/calendarDays';
import type { Treasure } from '@/home/life/treasures';
import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { LabelScore, LifeIndexReport, LifeIndexShichen } from './lifeIndexReport';

export const TREASURE_NAMES: Readonly<Record<Treasure, string>> = zh({ jing: '精', qi: '气', shen: '神' });

/** How two elements stand to each other, the acting one first: 木生火, 金克木, or 比和 for the same. */
export function getShengKeRelation(one: unknown, other: unknown): string {
  if (!isElement(one) || !isElement(other)) return '';
  if (one === other) return '比和';
  if (GENERATES[one] === other) return `${one}生${other}`;
  if (GENERATES[other] === one) return `${other}生${one}`;
  return CONTROLS[one] === other ? `${one}克${other}` : `${other}克${one}`;
}

export type RelationKind = 'same' | 'overcoming' | 'generating';

export function relationKindOf(relation: string): RelationKind {
  if (relation === '比和') return 'same';
  return relation.includes('克') ? 'overcoming' : 'generating';
}

const GRADES = zh([
  { from: 85, name: '优秀' },
  { from: 70, name: '良好' },
  { from: 55, name: '一般' },
]);
export const gradeOf = (score: number): string =>
  GRADES.find(({ from }) => score >= from)?.name ?? zh('偏弱');

export function trendWord(difference: number): string {
  if (difference >= 2) return zh('上升中');
  return difference <= -2 ? zh('略降') : zh('平稳');
}

export const signedDiff = (difference: number): string => `${difference >= 0 ? '+' : ''}${difference}`;

/** "今日 09:05", or the day before the time when it was another one; empty for what is no date. */
export function formatUpdatedAt(value: string, t: Translate, now = new Date()): string {
  const date = new Date(value);
  if (Number.isNaN(date.getTime())) return '';
  const time = clockOf(date);
  if (fmtDate(date) === fmtDate(now)) return tpl(t, '今日 {time}', { time });
  return tpl(t, '{m}月{d}日 {time}', { m: date.getMonth() + 1, d: date.getDate(), time });
}

type Moment = Pick<LifeIndexReport, 'shichen' | 'currentShichenIndex'>;

/** The double-hour of now, and the one before it unless the day has just begun. */
export const hoursOfNow = ({ shichen, currentShichenIndex: now }: Moment) => ({
  current: shichen[now] ?? shichen[0],
  previous: now > 0 ? shichen[now - 1] : undefined,
});

/** What has changed since the double-hour before. */
export function changesOf(report: LifeIndexReport): Record<Treasure | 'lifeIndex', number> {
  const { previous } = hoursOfNow(report);
  return {
    lifeIndex: previous ? report.lifeIndex - previous.score : 0,
    jing: previous ? report.jing - previous.jing : 0,
    qi: previous ? report.qi - previous.qi : 0,
    shen: previous ? report.shen - previous.shen : 0,
  };
}

/** The first of the best double-hours of the day. */
export const peakOf = (shichen: readonly LifeIndexShichen[]): LifeIndexShichen =>
  shichen.reduce((peak, hour) => (hour.score > peak.score ? hour : peak));

export const TREND_PERIODS = zh(['今日', '周', '月', '年'] as const);
export type TrendPeriod = (typeof TREND_PERIODS)[number];

export function seriesOf(report: LifeIndexReport, period: TrendPeriod, t: Translate): readonly LabelScore[] {
  const { week, month, year } = report.trends;
  if (period === '今日')
    return report.shichen.map(({ name, score }) => ({ label: shortHour(name, t), score }));
  return { 周: week, 月: month, 年: year }[period];
}

/** A double-hour by its branch alone: "丑", or "Chou". */
export const shortHour = (name: string, t: Translate): string => t(name.replace(/时$/, ''));

const LOWEST_BAR = 30;
const BAR_RISE = 88;

/** The height of a bar between the ends of its axis. */
export const barHeight = (score: number, bottom: number, top: number): number =>
  Math.round(LOWEST_BAR + ((score - bottom) / (top - bottom)) * BAR_RISE);

/** The figures beside a series, from the top. They lie so far apart that a few points are no collapse. */
export function axisOf(scores: readonly number[]): [top: number, middle: number, bottom: number] {
  const top = Math.max(...scores);
  const bottom = Math.min(...scores, Math.max(0, top - SCORES.span));
  return [top, Math.round((top + bottom) / 2), bottom];
}
