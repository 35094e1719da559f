/*
 * Turns what a person typed about themselves into a join request, or into a sentence naming the
 * first problem found. The caller tells the two apart by type: a string is a message, an object is
 * ready to send.
 */
import { zh } from '@/i18n/zh';

import type { MatchJoinRequest } from './matchApi';

/** The twelve double-hours, each with the even hour in its middle. */
export const MATCH_HOUR_OPTIONS = [
  { label: '子 23-1', hour: 0 },
  { label: '丑 1-3', hour: 2 },
  { label: '寅 3-5', hour: 4 },
  { label: '卯 5-7', hour: 6 },
  { label: '辰 7-9', hour: 8 },
  { label: '巳 9-11', hour: 10 },
  { label: '午 11-13', hour: 12 },
  { label: '未 13-15', hour: 14 },
  { label: '申 15-17', hour: 16 },
  { label: '酉 17-19', hour: 18 },
  { label: '戌 19-21', hour: 20 },
  { label: '亥 21-23', hour: 22 },
] as const;

/**
 * An unknown hour is undefined, not 0, because 0 is the 子 option.
 */
export const NO_HOUR = { label: zh('不清楚'), hour: undefined };

export type MatchAnswers = Record<'name' | 'year' | 'month' | 'day', string> & { hour?: number };

const isWithin = (value: number, least: number, most: number) => value >= least && value <= most;

/** What is sent, or what is still missing in words for the user. */
export function matchRequestOf({ name, hour, ...date }: MatchAnswers): MatchJoinRequest | string {
  const called = name.trim();
  if (!called) return zh('请填写您的称呼');
  // Blank text becomes 0 and other non-numbers NaN; both fail the range checks below.
  const [year, month, day] = [date.year, date.month, date.day].map(Number);
  const isDate = isWithin(year, 1920, 2026) && isWithin(month, 1, 12) && isWithin(day, 1, 31);
  if (!isDate) return zh('请填写正确的出生日期（公历）');
  // Compared with undefined so that hour 0 is still sent.
  return { name: called, birth: { year, month, day, ...(hour !== undefined && { hour }) } };
}
