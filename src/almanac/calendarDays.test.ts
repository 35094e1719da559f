import { addDays, parseDate } from './calendarDays';

test('days are counted by the calendar', () => {
  expect([addDays('2024-02-28', 2), addDays('2026-01-01', -1), addDays('2026-03-29', 1)]).toEqual([
    '2024-03-01',
    '2025-12-31',
    '2026-03-30',
  ]);
  expect(['2024-02-30', '2024-2-3', ''].map((key) => parseDate(key).getTime())).toEqual([NaN, NaN, NaN]);
});
