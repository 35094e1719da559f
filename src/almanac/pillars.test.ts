import { Solar } from 'lunar-typescript';

import { fourPillarsOf, yearGanzhiOf } from './pillars';

test('days and hours have the pillars of the astronomical calendar', () => {
  const wrong: string[] = [];
  // Eleven days on, every weekday, month and double-hour has its turn.
  for (const day = new Date(1901, 0, 1); day.getFullYear() < 2100; day.setDate(day.getDate() + 11)) {
    const date = [day.getFullYear(), day.getMonth() + 1, day.getDate()] as const;
    // There, the hour from 23:00 on belongs to the next day.
    const hour = (date[2] * 7) % 23;
    const sky = Solar.fromYmdHms(...date, hour, 0, 0).getLunar();
    const ours = fourPillarsOf(day, hour);
    if (ours.day.label !== sky.getDayInGanZhi() || ours.hour.label !== sky.getTimeInGanZhi())
      wrong.push(`${date.join('-')} ${hour}:00`);
  }
  expect(wrong).toEqual([]);
});

test('the year changes on 4 February', () => {
  expect([new Date(2024, 1, 3), new Date(2024, 1, 4)].map(yearGanzhiOf)).toEqual(['癸卯', '甲辰']);
});
