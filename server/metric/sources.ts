import { clockOf, fmtDate } from '@/almanac/calendarDays';
import { weightedLife } from '@/store/report/model/metrics';
import type { OwnRecords } from '../core/records';
import type { LifeState } from '../archive/lifeState';
import { firstDayOf, readingsOn, type Reading } from '../archive/readings';
import { lifeScores } from '../archive/scores/lifeScores';

/** Where the values of a metric come from. */
export type Source = {
  /** Every value of a day, the earliest first. */
  on: (day: Date) => readonly Reading[];
  /** What a day comes to as a whole; undefined where nothing is known. */
  whole: (day: Date) => Reading | undefined;
  /** What it comes to up to a time of day: half a day is not held against a whole one. */
  upTo?: (day: Date, moment: Date) => Reading | undefined;
  /** The first day of all, "2026-03-09"; missing where nobody looks back so far. */
  begun?: () => string | undefined;
  /** The days of a month that tell of it; all of them where this is missing. */
  daysToldBy?: (month: readonly Date[]) => readonly Date[];
};

const meanOf = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

/** One that stands for several; undefined for none. */
export function meanReading(readings: readonly (Reading | undefined)[]): Reading | undefined {
  const known = readings.filter((reading) => reading !== undefined);
  const last = known.at(-1);
  if (!last) return undefined;
  const seconds = known.flatMap(({ value2 }) => value2 ?? []);
  return {
    ...last,
    value: meanOf(known.map(({ value }) => value)),
    ...(seconds.length && { value2: meanOf(seconds) }),
  };
}

function readingSource(read: (day: Date) => readonly Reading[]): Source {
  const days = new Map<string, readonly Reading[]>();
  const on = (day: Date) => {
    const key = fmtDate(day);
    const known = days.get(key) ?? read(day);
    days.set(key, known);
    return known;
  };
  const upTo = (day: Date, moment: Date) =>
    meanReading(on(day).filter(({ at }) => clockOf(new Date(at)) <= clockOf(moment)));
  return { on, whole: (day) => meanReading(on(day)), upTo };
}

/** As the ring or another instrument has measured it. */
export const measured =
  (metric: string) =>
  (own: OwnRecords): Source => ({
    ...readingSource((day) => readingsOn(own, metric, day)),
    begun: () => firstDayOf(own, metric),
  });

/** What is reckoned from each reading of another metric. */
export const derived =
  (metric: string, reckon: (value: number) => number) =>
  (own: OwnRecords): Source =>
    readingSource((day) =>
      readingsOn(own, metric, day).map((reading) => ({ ...reading, value: reckon(reading.value) })),
    );

const hourOf = ({ at }: Reading) => new Date(at).getHours();

export const FROM_HEARTBEAT = 'ring-heartbeat';

/** An instrument's readings; in hours without one, the breaths that go with the heartbeat. */
export const breathing = (own: OwnRecords): Source =>
  readingSource((day) => {
    const counted = readingsOn(own, 'breath', day);
    const hours = new Set(counted.map(hourOf));
    const reckoned = readingsOn(own, 'heartRate', day)
      .filter((reading) => !hours.has(hourOf(reading)))
      .map(({ at, value }) => ({ at, value: Math.round(value / 4), source: FROM_HEARTBEAT }));
    return [...counted, ...reckoned].sort((a, b) => a.at - b.at);
  });

/** A score of life as the archive has it everywhere, by the hour. */
export const scored =
  (read: (state: LifeState) => number) =>
  (own: OwnRecords): Source => {
    const scores = lifeScores(own);
    const source = 'scores';
    const now = new Date();
    return {
      on: (day) =>
        Array.from(
          { length: 24 },
          (_, hour) => new Date(day.getFullYear(), day.getMonth(), day.getDate(), hour),
        )
          .filter((moment) => moment <= now)
          .flatMap((moment) => {
            const isThisHour = +now - +moment < 3_600_000;
            const at = isThisHour ? now : moment;
            const state = scores.at(at);
            return state ? [{ at: +at, value: read(state), source }] : [];
          }),
      whole(day) {
        const state = scores.on(day, now);
        return state && { at: +day, value: read(state), source };
      },
      // They change slowly, and reckoning one takes the readings of eight days. A month under way is as it is now.
      daysToldBy(month) {
        const last = month.at(-1)!;
        const hasEnded = new Date(last.getFullYear(), last.getMonth(), last.getDate() + 1).getDate() === 1;
        return [hasEnded ? month[Math.floor(month.length / 2)] : last];
      },
    };
  };

export const lifeIndexScore = weightedLife;
