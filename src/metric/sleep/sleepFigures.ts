import { timeOfDay } from '@/i18n/timeOfDay';
import { momentInFigures } from '@/i18n/dayInFigures';
import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import type { SleepSession, SleepStage, SleepStageSpan } from '@/ring/sync/sleepSession';

/** A night as the service brings it: with the seconds of its stages under the ring's own names. */
export type NightSession = Pick<SleepSession, 'startAt' | 'endAt' | 'stages'> &
  Partial<Pick<SleepSession, 'sleepTimeSec' | 'actualSleepSec' | 'awakeSec'>> & {
    deepTime?: number;
    lowTime?: number;
    ydTime?: number;
  };

const MINUTE = 60_000;
/** Shorter than that nobody remembers having been awake. */
const WAKING = 5 * MINUTE;
/** Between two samples there is always a moment. */
const SEAM = 1000;

const EMPTY_SPAN = zh('-- 小时 -- 分钟');

/** Minutes as hours and minutes. */
export function fmtSpan(minutes: number | null | undefined, t: Translate): string {
  if (!minutes || !Number.isFinite(minutes) || minutes < 0) return t(EMPTY_SPAN);
  const whole = Math.round(minutes);
  const [h, m] = [Math.floor(whole / 60), whole % 60];
  if (!h) return tpl(t, '{m}分钟', { m });
  return m ? tpl(t, '{h}小时{m}分钟', { h, m }) : tpl(t, '{h}小时', { h });
}

export const fmtHours = (ms: number, t: Translate): string =>
  ms >= MINUTE / 2 ? fmtSpan(Math.round(ms / MINUTE), t) : tpl(t, '{m}分钟', { m: 0 });

export function fmtClock(ms: number, withDate = false): string {
  const at = new Date(ms);
  return withDate ? momentInFigures(at) : timeOfDay(at);
}

const lengthOf = ({ startAt, endAt }: Pick<SleepStageSpan, 'startAt' | 'endAt'>) =>
  Math.max(0, endAt - startAt);

export type StageRow = { stage: SleepStage | 'unrecorded'; ms: number; percent: number };

/** What a night's stages come to, in milliseconds and percent. */
export function nightFigures(night: NightSession) {
  const { startAt, endAt, stages } = night;
  const inBed = Math.max(endAt - startAt, 1);
  const clip = <Span extends SleepStageSpan>(span: Span): Span => ({
    ...span,
    startAt: Math.max(span.startAt, startAt),
    endAt: Math.min(span.endAt, endAt),
  });
  const clipped = stages.map(clip).filter((span) => lengthOf(span) > 0);

  const told: Record<SleepStage, number | undefined> = {
    awake: night.awakeSec,
    light: night.lowTime,
    deep: night.deepTime,
    rem: night.ydTime,
  };
  const totalOf = (stage: SleepStage) =>
    (told[stage] ?? 0) > 0
      ? told[stage]! * 1000
      : clipped.filter((span) => span.stage === stage).reduce((sum, span) => sum + lengthOf(span), 0);

  const gaps: { startAt: number; endAt: number }[] = [];
  let cursor = startAt;
  for (const span of [...clipped].sort((a, b) => a.startAt - b.startAt)) {
    if (span.startAt - cursor > SEAM) gaps.push({ startAt: cursor, endAt: span.startAt });
    cursor = Math.max(cursor, span.endAt);
  }
  if (endAt - cursor > SEAM) gaps.push({ startAt: cursor, endAt });

  const { sleepTimeSec = 0, actualSleepSec = 0, awakeSec = 0 } = night;
  const sleepTime = sleepTimeSec > 0 ? sleepTimeSec * 1000 : inBed;
  const asleep = actualSleepSec > 0 ? actualSleepSec * 1000 : Math.max(0, sleepTime - awakeSec * 1000);
  const shareOf = (ms: number) => Math.min(100, Math.max(0, Math.round((ms / Math.max(sleepTime, 1)) * 100)));
  const totals = (['awake', 'light', 'deep', 'rem'] as const).map((stage) => ({ stage, ms: totalOf(stage) }));
  const unrecorded = Math.max(0, sleepTime - totals.reduce((sum, { ms }) => sum + ms, 0));
  const rows: Omit<StageRow, 'percent'>[] =
    unrecorded > MINUTE ? [...totals, { stage: 'unrecorded', ms: unrecorded }] : totals;

  return {
    inBed,
    asleep,
    clipped,
    gaps,
    rows: rows.map((row): StageRow => ({ ...row, percent: shareOf(row.ms) })),
    /** How much of the time in bed was sleep. */
    efficiency: Math.min(100, Math.round((asleep / inBed) * 100)),
    wakings: stages.filter((span) => span.stage === 'awake' && lengthOf(span) >= WAKING).length,
    longest: Math.max(0, ...clipped.filter(({ stage }) => stage !== 'awake').map(lengthOf)),
    hasUnrecorded: unrecorded > MINUTE || gaps.reduce((sum, gap) => sum + lengthOf(gap), 0) > MINUTE,
  };
}
