import { EN_DICT } from '@/i18n/dictionaries/enUS';

import { levelAfterDrag, type CalendarLevel } from './calendarLevel';
import { lunarLabel, lunarSub, lunarTermLabel } from './dayLabels';
import { altCalendarText, type AltCalendar } from './otherCalendars';
import { isoWeekNumber, monthMatrix, shiftMonth, weekStartOf, type WeekStart } from './weeks';

test.each<[WeekStart, string, string]>([
  ['sunday', '2025-06-01', '2025-07-12'],
  ['monday', '2025-05-26', '2025-07-06'],
  ['saturday', '2025-05-31', '2025-07-11'],
])('June 2025 by weeks from %s', (weekStart, first, last) => {
  const cells = monthMatrix(2025, 6, weekStart).flat();
  expect([cells.length, cells[0].date, cells.at(-1)!.date]).toEqual([42, first, last]);
  expect(cells.filter(({ inMonth }) => inMonth)).toHaveLength(30);
});

test('weeks and months go on over the turn of the year', () => {
  expect(weekStartOf('2025-06-01', 'monday')).toBe('2025-05-26');
  expect([shiftMonth('2025-01', -1), shiftMonth('2025-12', 1), shiftMonth('2025-03', 25)]).toEqual([
    '2024-12',
    '2026-01',
    '2027-04',
  ]);
  expect(['2025-12-31', '2026-01-01', '2000-01-01', '2025-06-01'].map(isoWeekNumber)).toEqual([1, 1, 52, 22]);
});

test.each<[AltCalendar, string, string]>([
  ['islamic', '2023-07-19', '伊斯兰历 1445年1月1日'],
  ['islamic', '2025-03-01', '伊斯兰历 1446年9月1日'],
  ['persian', '2025-03-21', '波斯历 1404年1月1日'],
  ['persian', '2025-03-20', '波斯历 1403年12月30日'],
  ['persian', '2024-03-20', '波斯历 1403年1月1日'],
  ['hebrew', '2025-08-31', '希伯来历 5785年'],
  ['hebrew', '2025-09-01', '希伯来历 5786年'],
  ['indian', '2025-03-20', '印度历 1946年3月20日'],
  ['indian', '2025-03-21', '印度历 1947年3月21日'],
  ['buddhist', '2025-06-26', '佛历 2568年6月26日'],
  ['chinese', '2025-06-26', '乙巳蛇年 六月初二'],
])('%s writes %s as %s', (calendar, date, text) => expect(altCalendarText(date, calendar)).toBe(text));

test('a day is named by its term, its festival or its place in the lunar month', () => {
  const days = ['2026-03-20', '2026-10-01', '2026-08-19', '2026-01-01', '2026-10-05'];
  expect(days.map(lunarSub)).toEqual(['春分', '国庆节', '七夕', '元旦', '廿五']);
  const english = (date: string) => lunarLabel(date, 'en-US', (text) => EN_DICT[text] ?? text);
  expect(days.map(english)).toEqual(['Equinox', 'National', 'Qixi', 'New Year', 'L25']);
  expect(lunarTermLabel('世界住房日', 'en-US', (text) => text)).toBe('');
});

test.each<[CalendarLevel, number, number, CalendarLevel]>([
  [0, 400, 0, 2],
  [0, 300, 0, 1],
  [0, 60, 0, 1],
  [1, -30, -0.7, 0],
  [1, -30, -0.1, 1],
  [0, -80, 0, 0],
  [2, -80, 0, 1],
])('from level %i a drag of %i points at %d leads to level %i', (level, dy, vy, next) =>
  expect(levelAfterDrag(level, { dy, vy, windowHeight: 700 })).toBe(next),
);
