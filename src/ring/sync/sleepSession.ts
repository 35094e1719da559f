export type SleepStage = 'awake' | 'light' | 'deep' | 'rem';

/** One stretch of one stage, in epoch milliseconds. */
export interface SleepStageSpan {
  stage: SleepStage;
  startAt: number;
  endAt: number;
}

/** One night. Its shares are of `sleepTimeSec`, which runs from the first to the last moment asleep. */
export interface SleepSession {
  hours: number;
  sleepTimeSec: number;
  /** From 20 to 100. */
  score: number;
  /** From 0 to 1. */
  deepRatio: number;
  startAt: number;
  endAt: number;
  actualSleepSec: number;
  awakeSec: number;
  deepSec: number;
  lightSec: number;
  remSec: number;
  wakeupCount: number;
  /** Percent. */
  efficiency: number;
  stages: SleepStageSpan[];
  /** Only where the ring did not tell the stages itself. */
  inferred?: true;
  /** From 0.2 to 0.95. */
  confidence?: number;
  algorithm?: string;
  motionAvailable?: boolean;
}

export const DAY_SEC = 86_400;
const NIGHT_ENDS_AT_HOUR = 18;

/** The 24 hours up to six in the evening, in epoch seconds, both ends included: a night lies within one of them. */
export function sleepWindow(at: Date = new Date()): { fromSec: number; toSec: number } {
  const evening = new Date(at).setHours(NIGHT_ENDS_AT_HOUR, 0, 0, 0);
  const toSec = Math.floor(evening / 1000) + (+at < evening ? 0 : DAY_SEC);
  return { fromSec: toSec - DAY_SEC, toSec };
}

export const roundTo = (decimals: number, value: number) => {
  const scale = 10 ** decimals;
  return Math.round(value * scale) / scale;
};

type Totals = Pick<
  SleepSession,
  'startAt' | 'endAt' | 'awakeSec' | 'deepSec' | 'lightSec' | 'remSec' | 'wakeupCount' | 'stages'
>;

/** What the stages of a night come to. The score counts shares beyond the whole night too, unless they are capped. */
export function sessionOf(totals: Totals, { isCapped = false } = {}): SleepSession {
  const { startAt, endAt, deepSec, lightSec, remSec, wakeupCount } = totals;
  const sleepTimeSec = (endAt - startAt) / 1000;
  const actualSleepSec = deepSec + lightSec + remSec;
  const actualPercent = (actualSleepSec / sleepTimeSec) * 100;
  const deepShare = deepSec / sleepTimeSec;
  const efficiency = Math.min(100, roundTo(1, actualPercent));
  return {
    ...totals,
    hours: roundTo(2, sleepTimeSec / 3600),
    sleepTimeSec,
    actualSleepSec,
    efficiency,
    deepRatio: roundTo(2, Math.min(1, deepShare)),
    score: officialSleepScore(
      Math.max(0, wakeupCount - 1),
      (isCapped ? Math.min(1, deepShare) : deepShare) * 100,
      isCapped ? efficiency : actualPercent,
      Math.floor(actualSleepSec / 3600),
      Math.floor((actualSleepSec % 3600) / 60),
    ),
  };
}

/** The shares may go beyond 100 percent; the hours and minutes are those of actual sleep. */
export function officialSleepScore(
  extraWakeups: number,
  deepPercent: number,
  actualPercent: number,
  wholeHours: number,
  restMinutes: number,
): number {
  const wakeups = extraWakeups < 1 ? 30 : extraWakeups < 3 ? 20 : extraWakeups < 4 ? 10 : 5;
  const deep = deepPercent > 40 ? 20 : deepPercent > 30 ? 15 : deepPercent > 20 ? 10 : 5;
  const isLong = wholeHours > 7 && restMinutes > 30;
  const duration = isLong ? 30 : wholeHours > 6 ? 20 : wholeHours > 5 ? 10 : 5;
  const efficiency = actualPercent > 85 ? 20 : actualPercent > 75 ? 15 : actualPercent > 65 ? 10 : 5;
  return wakeups + deep + duration + efficiency;
}

/** Neighbours of one stage are one span. */
export function joinSpans(spans: readonly SleepStageSpan[]): SleepStageSpan[] {
  const joined: SleepStageSpan[] = [];
  for (const span of spans) {
    const last = joined.at(-1);
    if (last?.stage === span.stage) last.endAt = span.endAt;
    else joined.push({ ...span });
  }
  return joined;
}
