import { fmtDate } from '@/almanac/calendarDays';
import { numberOf, recordsOf, type Fields } from '@/core/requests/replyFields';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { allowsSync } from './readings';

/** A night as the ring's history tells it, with its stages and their seconds. */
export type SleepNight = Fields & { startAt: number; endAt: number; sleepHours: number; sleepScore: number };

const nightsOf = (own: OwnRecords) => own.many<SleepNight>('sleep-nights');

/** A night that was brought before its sleeper got up comes again as a whole, and takes the place of its beginning. */
export function noteNight(own: OwnRecords, told: Fields): SleepNight {
  const [startAt, endAt, sleepHours, sleepScore] = ['startAt', 'endAt', 'sleepHours', 'sleepScore'].map(
    (field) => numberOf(told[field]),
  );
  const isNight = startAt && endAt && startAt < endAt && endAt <= Date.now() + 3_600_000;
  if (!isNight || sleepHours === null || sleepScore === null) refuse(400, '睡眠数据不完整');
  const night = { ...told, stages: recordsOf(told.stages), startAt, endAt, sleepHours, sleepScore };
  if (!allowsSync(own)) return night;
  const nights = nightsOf(own);
  for (const other of nights.list()) {
    if (other.startAt < endAt && other.endAt > startAt) nights.remove(other.id);
  }
  return nights.put(night, { id: String(endAt) });
}

/** The night that ended on this day. */
export const nightOn = (own: OwnRecords, day: Date): SleepNight | undefined =>
  nightsOf(own)
    .list()
    .find(({ endAt }) => fmtDate(new Date(endAt)) === fmtDate(day));
