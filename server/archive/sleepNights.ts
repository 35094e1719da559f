import { fmtDate } from '@/almanac/calendarDays';
import { momentOf, numberOf, recordsOf, textOf, type Fields } from '@/core/requests/replyFields';
import { sessionOf, type SleepStage, type SleepStageSpan } from '@/ring/sync/sleepSession';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { allowsSync } from './readings';

/** A night as the ring's history tells it, with its stages and their seconds. */
export type SleepNight = Fields & {
  startAt: number;
  endAt: number;
  sleepHours: number;
  sleepScore: number;
  /** The sleeper has said when they woke. */
  isWakeCorrected?: true;
};

/** Each under the moment at which it ended. */
const nightsOf = (own: OwnRecords) => own.many<SleepNight>('sleep-nights');

/** The day on which the first of all nights ended, "2026-03-09". */
export function firstNight(own: OwnRecords): string | undefined {
  const [first] = nightsOf(own).list({ sortedBy: 'id', oldestFirst: true, limit: 1 });
  return first && fmtDate(new Date(first.endAt));
}

/** When people woke by their own account, by the day of it. The ring may bring the night again. */
const wakingsOf = (own: OwnRecords) => own.many<{ wakeAt: number; reason: string }>('wake-corrections');

const lengthOf = ({ startAt, endAt }: Pick<SleepNight, 'startAt' | 'endAt'>) => endAt - startAt;

/**
 * A night that was brought before its sleeper got up comes again as a whole, and takes the place of its beginning. A mere
 * piece of one that is here changes nothing. Gives the night that stands.
 */
export function noteNight(own: OwnRecords, told: Fields): SleepNight {
  const [startAt, endAt, sleepHours, sleepScore] = ['startAt', 'endAt', 'sleepHours', 'sleepScore'].map(
    (field) => numberOf(told[field]),
  );
  const isNight = startAt && endAt && startAt < endAt && endAt <= Date.now() + 3_600_000;
  if (!isNight || sleepHours === null || sleepScore === null) refuse(400, '睡眠数据不完整');
  const night = { ...told, stages: recordsOf(told.stages), startAt, endAt, sleepHours, sleepScore };
  if (!allowsSync(own)) return night;
  const nights = nightsOf(own);
  const overlapping = nights
    .list({ sortedBy: 'id', oldestFirst: true, after: String(startAt) })
    .filter((other) => other.startAt < endAt);
  const whole = overlapping.find((other) => other.endAt >= endAt && lengthOf(other) > lengthOf(night));
  if (whole) return whole;
  for (const { id } of overlapping) nights.remove(id);
  return nights.put(night, { id: String(endAt) });
}

const MORNING = 5;

/** Whoever looks at their phone in the middle of the night has not had a short one. */
const isUnderWay = ({ endAt }: SleepNight, now = new Date()): boolean =>
  now.getHours() < MORNING && +now - endAt < 3_600_000;

/** Of two sleeps that end on one day the longer is the night. */
function endedOn(own: OwnRecords, day: Date): SleepNight | undefined {
  const midnight = new Date(day).setHours(24, 0, 0, 0);
  return nightsOf(own)
    .list({ sortedBy: 'id', after: String(midnight), limit: MOST_SLEEPS_A_DAY })
    .filter((night) => fmtDate(new Date(night.endAt)) === fmtDate(day) && !isUnderWay(night))
    .sort((a, b) => lengthOf(b) - lengthOf(a))
    .at(0);
}

/** Between two of them lie three hours. */
const MOST_SLEEPS_A_DAY = 8;

/** The best that so few hours of sleep can be. */
const SHORT_NIGHTS = [
  { below: 4, score: 54 },
  { below: 6, score: 69 },
];

/** Without the time awake in bed. */
export const hoursAsleep = (night: SleepNight) =>
  (numberOf(night.actualSleepSec) ?? night.sleepHours * 3600) / 3600;

/** The ring's score counts calm for more than hours: one hour without a waking would be a good night. */
function withFairScore(night: SleepNight): SleepNight {
  const hours = hoursAsleep(night);
  const most = SHORT_NIGHTS.find(({ below }) => hours < below)?.score ?? 100;
  return { ...night, sleepScore: Math.min(night.sleepScore, most) };
}

/** The night that ended on this day. */
export function nightOn(own: OwnRecords, day: Date): SleepNight | undefined {
  const night = endedOn(own, day);
  const waking = night && wakingsOf(own).find(fmtDate(day));
  return night && withFairScore(waking ? correctedNight(night, waking.wakeAt) : withinItself(night));
}

const DAY_MS = 86_400_000;
/** Nobody sleeps much longer than their ring has noticed. */
const LATEST_MS = 3 * 3_600_000;

/** Takes down when somebody woke. Ends the request where that cannot have been in this night. */
export function correctWaking(own: OwnRecords, day: Date, { wakeAt, reason }: Record<string, unknown>) {
  const night = endedOn(own, day) ?? refuse(404, '这一天没有睡眠记录');
  const told = momentOf(wakeAt) || refuse(422, '请输入有效时间');
  // A time of day comes with the day on which the night ended, also when it was before midnight.
  const moment = [told, told - DAY_MS].find(
    (one) => one > night.startAt && one <= Math.min(night.endAt + LATEST_MS, Date.now()),
  );
  if (!moment) refuse(422, '醒来时刻应在这一晚入睡之后');
  wakingsOf(own).put({ wakeAt: moment, reason: textOf(reason).slice(0, 50) }, { id: fmtDate(day) });
}

const correctedNight = (night: SleepNight, endAt: number): SleepNight => ({
  ...endNightAt(night, endAt),
  isWakeCorrected: true,
});

/** The ring's last record stands for minutes behind the end too: nobody sleeps longer than they lay in bed. */
const withinItself = (night: SleepNight): SleepNight =>
  recordsOf(night.stages).length
    ? { ...endNightAt(night, night.endAt), sleepScore: night.sleepScore }
    : night;

/** The same night up to another moment, with all that follows from it reckoned anew. */
function endNightAt(night: SleepNight, endAt: number): SleepNight {
  const { startAt } = night;
  const stages = (night.stages as SleepStageSpan[])
    .map((span) => ({ ...span, endAt: Math.min(span.endAt, endAt) }))
    .filter((span) => span.endAt > span.startAt);
  const secondsOf = (stage: SleepStage) =>
    stages
      .filter((span) => span.stage === stage)
      .reduce((sum, span) => sum + (span.endAt - span.startAt) / 1000, 0);
  const [awakeSec, deepSec, lightSec, remSec] = (['awake', 'deep', 'light', 'rem'] as const).map(secondsOf);
  const wakeupCount = stages.filter(({ stage }) => stage === 'awake').length;
  const session = sessionOf({ startAt, endAt, stages, awakeSec, deepSec, lightSec, remSec, wakeupCount });
  return {
    ...night,
    ...session,
    sleepHours: session.hours,
    sleepScore: session.score,
    deepTime: deepSec,
    lowTime: lightSec,
    ydTime: remSec,
  };
}
