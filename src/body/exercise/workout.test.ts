import { fmtHMS } from '@/almanac/clock';

import { createTrack, haversineKm } from './position';
import { findSport } from './sports';
import {
  awake,
  distanceOf,
  fmtPace,
  heartRateIn,
  isReckoned,
  newWorkout,
  paused,
  recordOf,
  resumed,
  secondsOf,
  started,
  takenUp,
  withHeartRate,
  withSteps,
} from './workout';

const START = Date.parse('2026-03-08T09:00:00Z');
const at = (seconds: number) => START + seconds * 1000;
const run = findSport('outdoor_run')!;

test('an hour in the pocket is an hour, and its way is told as reckoned', () => {
  let workout = { ...started(newWorkout('outdoor_run'), START), gpsKm: 1, isFixed: true };
  expect(isReckoned(workout, run.sport)).toBe(false);
  workout = awake(workout, at(3600));
  expect(secondsOf(workout, at(3600))).toBe(3600);
  expect(distanceOf(workout, run.sport, 3600)).toBe(9.5);
  expect(isReckoned(workout, run.sport)).toBe(true);

  const forgotten = awake(workout, at(3600 + 7 * 3600));
  expect([forgotten.runsSince, forgotten.seconds]).toEqual([null, 3600]);
});

test('what came after the app was ended is no training', () => {
  const workout = { ...started(newWorkout('yoga'), START), awakeAt: at(600) };
  const ended = takenUp(workout, at(5000), at(4990));
  expect([ended.runsSince, ended.seconds]).toEqual([null, 600]);
  expect(secondsOf(takenUp(workout, at(5000), at(-60)), at(5000))).toBe(5000);
});

test('a pause counts for nothing, and drops the part of a second before it', () => {
  let workout = paused(started(newWorkout('yoga'), START), at(59.9));
  workout = resumed(workout, at(500));
  expect(secondsOf(workout, at(501))).toBe(60);
  expect(secondsOf(workout, at(400))).toBe(59);
});

test('what is saved is what was measured', () => {
  let workout = started(newWorkout('outdoor_run'), START);
  const events = [
    { type: 'heartRate', value: 29 },
    { type: 'heartRate', value: 221 },
    { type: 'heartRate', value: 70 },
    { type: 'heartRate', value: 72 },
    { type: 'done:heartRate', heartRate: 71 },
    { type: 'stress', value: 60 },
  ] as const;
  for (const event of events) {
    const rate = heartRateIn(event);
    if (rate) workout = withHeartRate(workout, rate, event.type === 'done:heartRate');
  }
  expect(workout.heartRates).toEqual([70, 71]);
  for (const steps of [300, 900]) workout = withSteps(workout, steps);
  expect(recordOf(workout, run, 60, at(1800))).toMatchObject({
    durationSec: 1800,
    distanceKm: 4.25,
    calories: 270,
    startedAt: '2026-03-08T09:00:00.000Z',
    endedAt: '2026-03-08T09:30:00.000Z',
    steps: 600,
    avgHeartRate: 71,
    source: '戒指',
  });
  const bare = recordOf(withSteps(started(newWorkout('yoga'), START), 900), findSport('yoga')!, 60, at(60));
  expect(bare).toMatchObject({ distanceKm: 0, source: 'APP运动' });
  expect(bare).not.toHaveProperty('steps');
  expect(bare).not.toHaveProperty('avgHeartRate');
});

test('only a precise and steady way counts', () => {
  const north = (km: number, accuracy?: number) => ({ latitude: km / 111.2, longitude: 0, accuracy });
  expect(haversineKm(0, 0, 1, 0)).toBeCloseTo(111.2, 1);
  const track = createTrack();
  const ways = [north(0), north(0.1, 30), north(0.2, 31), north(0.101), north(0.35), north(0.4)].map(
    track.add,
  );
  expect(ways.map((way) => way && Number(way.toFixed(2)))).toEqual([0, 0.1, undefined, undefined, 0, 0.05]);
});

test.each([
  [365.4, 1, `6'05"`],
  [359.6, 1, `6'00"`],
  [60, 0.009, `--'--"`],
])('%d s over %d km is a pace of %s', (seconds, km, pace) => expect(fmtPace(km, seconds)).toBe(pace));

test('the time on the clock', () => expect([0, 3725].map(fmtHMS)).toEqual(['00:00:00', '01:02:05']));
