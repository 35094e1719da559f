/*
 * Calls remindOfDay on successive dates over one in-memory store and checks which notices remain.
 * Each step builds on the notices and the last date stored by the one before, so the order of
 * calls matters.
 */
import { DatabaseSync } from 'node:sqlite';
import { noticesOf } from '../core/notices';
import { openRecords } from '../core/records';
import { plansOf } from './plans';
import { changeSettings } from './settings';
import { remindOfDay } from './dayNotices';

const at = (month: number, day: number) => new Date(2027, month - 1, day, 8);

test('a solar term, a festival and the day of a plan are told once, as long as they are wanted', () => {
  const mine = openRecords(new DatabaseSync(':memory:')).of('ann');
  const task = (taskName: string) => ({ taskName, practiceTime: '08:00' });
  // Two plan days from the start date: 22 and 23 December.
  const dayList = [1, 2].map((day) => ({ day, theme: '', focus: '', tasks: [task(`第${day}天散步`)] }));
  plansOf(mine).put({
    status: 'active',
    title: '计划',
    days: 2,
    startDate: '2027-12-22',
    plan: { dayList },
  } as never);
  const titles = () =>
    noticesOf(mine)
      .list({ oldestFirst: true })
      .map(({ title, content }) => `${title}：${content}`);
  const remind = (now: Date) => remindOfDay({ mine } as never, now);

  remind(at(12, 21));
  expect(titles()).toEqual([]);
  // The second call finds today's date already stored and returns early, so nothing is doubled.
  remind(at(12, 22));
  remind(at(12, 22));
  expect(titles()).toEqual([expect.stringContaining('冬至：'), '今天的养生计划：第1天散步']);
  // The list of a day that has gone makes room for the next one.
  remind(at(12, 23));
  expect(titles()).toEqual([expect.stringContaining('冬至：'), '今天的养生计划：第2天散步']);
  changeSettings(mine, { remindFestival: false });
  // An earlier date still counts as a new day, since dates are compared only for equality. The old
  // plan notice goes and the solar term's stays, leaving one.
  remind(at(2, 6));
  expect(titles()).toHaveLength(1);
});
