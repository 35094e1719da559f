import { ringHistory } from './ringMonth';

test('the month has a whole night and a day of movement in each of its days', () => {
  const now = new Date(2026, 11, 23, 20);
  const records = ringHistory(now);
  expect(records).toEqual(ringHistory(now));
  for (let day = 1; day < 30; day += 1) {
    const noon = +new Date(2026, 11, 23 - day, 12) / 1000;
    const untilNoon = records.filter(({ time }) => time > noon && time <= noon + 86_400);
    const asleep = untilNoon.filter(({ sleepType = 0 }) => sleepType > 1);
    const hours = (asleep.at(-1)!.time - asleep[0].time) / 3600;
    expect(hours).toBeGreaterThan(6);
    expect(hours).toBeLessThan(8.5);
    expect(Math.max(...untilNoon.map(({ stepCount = 0 }) => stepCount))).toBeGreaterThan(8000);
  }
});
