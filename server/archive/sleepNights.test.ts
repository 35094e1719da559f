import { forgottenRecords } from '../core/records';
import { nightOn, noteNight } from './sleepNights';

const at = (day: number, hour: number) => +new Date(2026, 2, day, hour);
const night = (startAt: number, endAt: number) => ({
  startAt,
  endAt,
  sleepHours: 7,
  sleepScore: 80,
  stages: [],
});

test('a night that was brought too early is replaced by the whole one, and no other is', () => {
  const own = forgottenRecords();
  noteNight(own, night(at(9, 1), at(9, 7)));
  noteNight(own, night(at(10, 0), at(10, 3)));
  noteNight(own, night(at(10, 0), at(10, 7)));
  expect(nightOn(own, new Date(at(9, 20)))?.startAt).toBe(at(9, 1));
  expect(nightOn(own, new Date(at(10, 20)))?.endAt).toBe(at(10, 7));
  expect(own.many('sleep-nights').count()).toBe(2);

  noteNight(own, night(at(10, 4), at(10, 7)));
  noteNight(own, night(at(10, 13), at(10, 14)));
  expect(nightOn(own, new Date(at(10, 20)))?.startAt).toBe(at(10, 0));
  expect(() => noteNight(own, { startAt: at(10, 0) })).toThrow();
});
