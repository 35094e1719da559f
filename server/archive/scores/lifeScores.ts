import { fmtDate } from '@/almanac/calendarDays';
import { doubleHourIndex } from '@/almanac/doubleHours';
import type { OwnRecords } from '../../core/records';
import type { LifeState } from '../lifeState';
import { meanOn } from '../readings';

type Part = keyof LifeState;
const PARTS: readonly Part[] = ['jing', 'qi', 'shen'];

const examinationsOf = (own: OwnRecords) => own.many<LifeState>('examined-states');

/** Keeps what an examination found; from then on every score starts from it. */
export const noteExamination = (own: OwnRecords, state: LifeState, at?: Date) =>
  examinationsOf(own).put(state, { at: at?.getTime() });

/** How the double-hours lift and lower each part, from the one around midnight on. Over a day they come to nothing. */
const RHYTHM: Record<Part, readonly number[]> = {
  jing: [1, -1, -2, -2, -1, 0, 0, 0, 1, 3, 1, 0],
  qi: [-3, -4, -1, 1, 3, 4, 1, 0, 1, 0, 0, -2],
  shen: [-2, -3, -2, 0, 1, 2, 4, 1, 0, 0, 0, -1],
};

/** What a ring tells of each part: better than the days before raises it, worse lowers it. */
const SIGNS: Record<Part, { metric: string; weight: number }> = {
  jing: { metric: 'hrv', weight: 30 },
  qi: { metric: 'heartRate', weight: -60 },
  shen: { metric: 'stress', weight: -20 },
};
const USUAL_DAYS = 7;
/** For a year: what was found before then says nothing of how somebody is. */
const HOLDS_MS = 366 * 86_400_000;
const MOST_SHIFT = 5;

/**
 * Where the scores of the home, the archive, its analyses and the inquiry come from. They start from the latest
 * examination and go on with the ring's readings and the double-hours, so that at the examination's own moment
 * they are what it found. Without an examination in the year before there is no score.
 */
export function lifeScores(own: OwnRecords) {
  const examinations = examinationsOf(own);
  const means = new Map<string, number | undefined>();

  function mean(metric: string, day: Date): number | undefined {
    const key = `${metric} ${fmtDate(day)}`;
    if (!means.has(key)) means.set(key, meanOn(own, metric, day));
    return means.get(key);
  }

  function shift(part: Part, day: Date): number {
    const { metric, weight } = SIGNS[part];
    const now = mean(metric, day);
    const before = Array.from({ length: USUAL_DAYS }, (_, index) => mean(metric, daysBefore(day, index + 1)));
    const known = before.filter((value) => value !== undefined);
    if (now === undefined || !known.length) return 0;
    const usual = known.reduce((sum, value) => sum + value, 0) / known.length;
    return within(-MOST_SHIFT, (now / usual - 1) * weight, MOST_SHIFT);
  }

  const rhythm = (part: Part, moment: Date) => RHYTHM[part][doubleHourIndex(moment.getHours())];

  function reckon(moment: Date, rhythmOf: (part: Part) => number): LifeState | undefined {
    const found = examinations.newest({ since: moment.getTime() - HOLDS_MS, before: moment.getTime() + 1 });
    if (!found) return undefined;
    const then = new Date(found.created_at);
    const scores = PARTS.map((part) => {
      const drift = shift(part, moment) - shift(part, then) + rhythmOf(part) - rhythm(part, then);
      return [part, within(1, Math.round(found[part] + drift), 99)];
    });
    return Object.fromEntries(scores);
  }

  /** As it is in the double-hour of a moment. */
  const at = (moment: Date) => reckon(moment, (part) => rhythm(part, moment));
  /** A day as a whole, without its double-hours. */
  const whole = (day: Date) => reckon(endOf(day), () => 0);

  return {
    at,
    whole,
    /** What a screen shows for a day: today as it is now, and nothing of a day to come. */
    on(day: Date, now = new Date()) {
      const [date, today] = [day, now].map(fmtDate);
      if (date > today) return undefined;
      return date === today ? at(now) : whole(day);
    },
  };
}

export type LifeScores = ReturnType<typeof lifeScores>;

/** How somebody is now; undefined for whoever was never examined. */
export const lifeStateNow = (own: OwnRecords): LifeState | undefined => lifeScores(own).at(new Date());

const daysBefore = (day: Date, days: number) =>
  new Date(day.getFullYear(), day.getMonth(), day.getDate() - days);
const endOf = (day: Date) => new Date(day.getFullYear(), day.getMonth(), day.getDate(), 23, 59, 59, 999);
const within = (least: number, value: number, most: number) => Math.min(Math.max(value, least), most);
