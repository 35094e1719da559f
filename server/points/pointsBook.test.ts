import { DatabaseSync } from 'node:sqlite';
import { openRecords } from '../core/records';
import { balanceOf, earn, pointsOf, reckonBalances, refund, spend, streakOf, timesLeft } from './pointsBook';

const day = (date: number, hour = 9) => new Date(2026, 11, date, hour);
const person = () => openRecords(new DatabaseSync(':memory:')).of('ann');

test('a deed earns once, and as often a day as it may', () => {
  const own = person();
  const post = (of: string, now: Date) => earn(own, 'moment', { of, now });
  expect(['a', 'a', 'b', 'c'].map((id) => post(id, day(1)))).toEqual([5, 0, 5, 0]);
  expect([post('a', day(2)), post('c', day(2, 0))]).toEqual([0, 5]);
  expect(balanceOf(own, day(2))).toEqual({ total: 15, spent: 0, left: 15, today: 5 });
});

test.each([
  ['stays where they are, has a new day at midnight', { hoursAgo: 9, ahead: 0, left: 1 }],
  ['says that they are elsewhere, has none yet', { hoursAgo: 9, ahead: 12, left: 0 }],
  ['has travelled, has one when their old day is over', { hoursAgo: 21, ahead: -12, left: 1 }],
  ['had this very day elsewhere, has had it', { hoursAgo: 21, ahead: 14, left: 0 }],
])('who %s', (_, { hoursAgo, ahead, left }) => {
  const [own, now] = [person(), day(3, 8)];
  const clock = ahead * 60 - now.getTimezoneOffset();
  const entry = { type: 'income', amount: 5, source: 'sign_in', description: '', clock } as const;
  pointsOf(own).put({ ...entry, earning: 'sign_in' }, { at: +day(3, 8 - hoursAgo) });
  expect(timesLeft(own, 'sign_in', now)).toBe(left);
});

test('what was earned is spent once, comes back once, and still makes the level', () => {
  const own = person();
  for (const of of ['a', 'b', 'c']) earn(own, 'invite', { of });
  const order = { amount: 120, source: '优品抵扣', description: '订单抵扣', of: 'order-1' };
  spend(own, order);
  spend(own, order);
  expect(balanceOf(own)).toMatchObject({ total: 150, left: 30 });
  expect(() => spend(own, { ...order, of: 'order-2' })).toThrow('可布施福气不足');
  refund(own, 'order-1', '订单已取消');
  refund(own, 'order-1', '订单已取消');
  expect(balanceOf(own)).toMatchObject({ total: 150, spent: 0, left: 150 });
  // The level's bonus is for tasks alone.
  expect([earn(own, 'inquiry'), earn(own, 'practice')]).toEqual([16, 20]);
});

test('what an older service wrote into a book is counted at the next start', () => {
  const db = new DatabaseSync(':memory:');
  const records = openRecords(db);
  const own = records.of('ann');
  earn(own, 'invite', { of: 'a' });
  pointsOf(own).put({ type: 'income', amount: 30, source: '打卡', description: '打卡' });
  reckonBalances(db, records);
  expect(balanceOf(own)).toMatchObject({ total: 80 });
});

test('days in a row are counted by the calendar', () => {
  const own = person();
  for (const date of [1, 3, 4, 5]) earn(own, 'sign_in', { now: day(date, 23) });
  expect([5, 6, 7].map((date) => streakOf(own, 'sign_in', day(date, 0)))).toEqual([3, 3, 0]);
});
