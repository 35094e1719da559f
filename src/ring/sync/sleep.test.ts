import type { RingHistorySample } from '@/native/ring/chipletRing';
import { ringHistory } from '@/native/ring/simulator/ringMonth';

import { findNights } from './findNights';
import { inferSleepSessions } from './inferredSleep';
import { officialSleepScore } from './sleepSession';
import { aggregateSleepSessions } from './stagedSleep';

const NOW = new Date(2026, 2, 20, 10);
const month = ringHistory(NOW);
const unstaged = month.map(({ sleepType, ...record }) => record);

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation(() => {}));

test('every night of a month is found, with the stages that the ring has told', async () => {
  const { last, earlier } = await findNights(month, NOW);
  const nights = [last!, ...earlier];
  expect(nights).toHaveLength(30);
  for (const { hours, efficiency, stages, remSec, deepSec } of nights) {
    expect(hours).toBeGreaterThan(6);
    expect(hours).toBeLessThan(8.5);
    expect(efficiency).toBeGreaterThan(90);
    expect(Math.min(remSec, deepSec)).toBeGreaterThan(0);
    expect(stages.every(({ stage }, index) => stage !== stages[index - 1]?.stage)).toBe(true);
  }
});

test.each([
  ['told', month],
  ['inferred', unstaged],
])(
  'nights that were %s stay whole after a flight from where they ended in the evening of here',
  async (_, records) => {
    const awayMs = 15 * 3_600_000;
    const away = records.map((record) => ({ ...record, time: record.time + awayMs / 1000 }));
    const { earlier } = await findNights(away, new Date(+NOW + awayMs));
    // At the edge of the ring's memory lies a piece.
    const whole = earlier.slice(0, -1).filter(({ hours }) => hours > 6);
    expect(whole).toHaveLength(28);
  },
);

test('without them the night is inferred, steps of the day before notwithstanding', () => {
  const [told] = aggregateSleepSessions(month, NOW);
  const [inferred] = inferSleepSessions(unstaged, NOW);
  // A quiet evening looks like light sleep.
  expect(inferred.startAt).toBeLessThanOrEqual(told.startAt);
  expect(Math.abs(inferred.endAt - told.endAt)).toBeLessThan(3_600_000);
  expect(inferred).toMatchObject({ inferred: true, confidence: 0.95, algorithm: 'cl-vitals-v2' });
  expect(inferred.deepSec).toBeLessThanOrEqual(0.4 * inferred.sleepTimeSec);

  const still = unstaged.map((record) => ({ ...record, stepCount: 0, exerciseIntensity: 0 }));
  expect(inferSleepSessions(still, NOW)[0]).toMatchObject({ motionAvailable: false, confidence: 0.7 });
  const silent = still.map(({ time }) => ({ time }));
  expect(inferSleepSessions(silent, NOW)).toEqual([]);
});

const at = (hour: number, minute = 0) => +new Date(2026, 2, hour > 18 ? 19 : 20, hour, minute) / 1000;
const asleep = (from: number, to: number): RingHistorySample[] =>
  Array.from({ length: (to - from) / 300 + 1 }, (_, index) => ({ time: from + index * 300, sleepType: 2 }));

test.each([
  ['a gap of three hours is part of the night', [...asleep(at(22), at(23)), ...asleep(at(2), at(7))], at(22)],
  ['after a longer one another begins', [...asleep(at(22), at(23)), ...asleep(at(3), at(7))], at(3)],
  ['a nap of 25 minutes is none', asleep(at(2), at(2, 25)), undefined],
  ['the last moment alone is none', [...asleep(at(22), at(23)), ...asleep(at(7), at(7))], undefined],
])('%s', (_, records, start) => {
  expect(aggregateSleepSessions(records, NOW).at(0)?.startAt).toBe(start && start * 1000);
});

test.each([
  [[0, 45, 90, 8, 40], 100],
  [[9, 0, 0, 0, 0], 20],
  [[0, 45, 90, 8, 10], 90],
])('the score of %p is %d', (rested, score) => {
  expect(officialSleepScore(...(rested as [number, number, number, number, number]))).toBe(score);
});
