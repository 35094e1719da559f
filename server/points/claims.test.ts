import { DatabaseSync } from 'node:sqlite';
import { openRecords } from '../core/records';
import { checkIn } from './checkIn';
import { isEarned, practiceRun } from './claims';
import { earn } from './pointsBook';
import { taskBoard } from './taskBoard';

const day = (date: number) => new Date(2026, 10, date, 9);
const person = () => openRecords(new DatabaseSync(':memory:')).of('ann');

test('seven days of practice in a row are rewarded, and each of them once', () => {
  const own = person();
  const rewarded: number[] = [];
  for (let date = 1; date <= 22; date += 1) {
    if (date !== 9) earn(own, 'practice', { now: day(date) });
    if (!isEarned(own, 'weekly_practice', day(date))) continue;
    earn(own, 'weekly_practice', { of: practiceRun(own, day(date)).last, now: day(date) });
    rewarded.push(date);
  }
  expect(rewarded).toEqual([7, 16]);
});

test('a check-in brings more from day to day, and begins anew after a gap', () => {
  const own = person();
  const dates = [1, 2, 3, 4, 5, 6, 7, 8, 8, 10];
  expect(dates.map((date) => checkIn(own, day(date)))).toEqual([5, 8, 10, 12, 15, 18, 25, 25, 0, 5]);
});

test('a day is through only when nothing pays any more', () => {
  const own = person();
  const progress = () => {
    const { todayEarned, dailyMax } = taskBoard(own, day(1));
    return todayEarned / dailyMax;
  };
  for (const of of ['a', 'b', 'c', 'd', 'e']) earn(own, 'invite', { of, now: day(1) });
  expect(progress()).toBeLessThan(1);
  checkIn(own, day(1));
  for (const of of ['a', 'b', 'c'])
    for (const key of ['share', 'moment'] as const) earn(own, key, { of, now: day(1) });
  earn(own, 'practice', { now: day(1) });
  earn(own, 'inquiry', { points: 100, now: day(1) });
  expect(progress()).toBe(1);
});
