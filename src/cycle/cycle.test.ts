/*
 * Checks the pure calculations behind the cycle page: calendar cells, date windows, marked days,
 * the choice of trend chart, the grouping of advice and the clamping of typed numbers. The inputs
 * are fixed dates and small literal records, so the results do not depend on the day on which the
 * tests run.
 */
import {
  expandRange,
  monthCells,
  periodDaysOf,
  periodsWithin,
  predictedDaysOf,
  trendWindow,
} from './cycleCalendar';
import { clampInt } from './SettingsCard';
import { groupCycleAdvice } from './groupCycleAdvice';
import { buildTrendView } from './trendView';

const same = (text: string) => text;
/**
 * Leaves texts, figures and units unchanged, so the expected values below are the raw Chinese
 * strings and degrees Celsius.
 */
const READER = { t: same, figure: (value: number) => value, unit: same };
/**
 * A date and time without a zone is read as local time, so the calendar day stays the same in
 * whatever zone the tests run. A bare date would be read as UTC.
 */
const on = (day: string) => new Date(`${day}T09:00:00`);

// Months count from 0. February 2026 starts on a Sunday and fills four weeks exactly; November
// 2025 starts on a Saturday, and 6 blanks plus 30 days round up to 42 cells.
test.each([
  [2026, 1, 0, 28],
  [2025, 10, 6, 42],
])('month %i/%i begins after %i blanks and has %i cells', (year, month, blanks, size) => {
  const cells = monthCells(year, month);
  expect([cells.findIndex(Boolean), cells.length]).toEqual([blanks, size]);
});

test('the windows are those of the time navigator', () => {
  // The first of March 2026 is a Sunday, and the week reaches back to Monday.
  expect(trendWindow(on('2026-03-01'), 'week')).toEqual({ from: '2026-02-23', to: '2026-03-01' });
  // The month is the 30 days that end on the anchor, not a calendar month.
  expect(trendWindow(on('2026-03-01'), 'month')).toEqual({ from: '2026-01-31', to: '2026-03-01' });
  // The year is twelve whole calendar months, ending with the anchor's own.
  expect(trendWindow(on('2026-03-15'), 'year')).toEqual({ from: '2025-04-01', to: '2026-03-31' });
});

test('only days that were noted or reckoned are marked', () => {
  const period = { id: '1', startDate: '2026-03-01', endDate: '2026-03-20', periodLength: 20 };
  // Twenty days are cut to the cap of two weeks.
  expect(periodDaysOf([period]).size).toBe(14);
  // With no length, end or prediction the usual five days are marked.
  expect(periodDaysOf([{ id: '2', startDate: '2026-03-01' }]).size).toBe(5);
  // An average of 0 is not replaced by the usual length, as it is neither null nor undefined; the
  // lower limit then lifts it to one day.
  expect(predictedDaysOf({ nextStart: '2026-03-29', averagePeriodLength: 0 }, null).size).toBe(1);
  expect(predictedDaysOf({ nextStart: null }, null).size).toBe(0);
  // The time of day is dropped, and the range runs over the end of February.
  expect([...expandRange('2026-02-28T08:00', 2)]).toEqual(['2026-02-28', '2026-03-01']);
});

test('a period is listed on each of its days, also while it runs', () => {
  // No end date, but a length of 3: it covers the first to the third of March.
  const running = { id: '1', startDate: '2026-03-01', periodLength: 3 };
  const isListed = (day: string) => periodsWithin({ from: day, to: day }, [running]).length > 0;
  expect(['2026-02-28', '2026-03-01', '2026-03-03', '2026-03-04'].map(isListed)).toEqual([
    false,
    true,
    true,
    false,
  ]);
});

test('the curve tells of periods, else of temperatures, else of pain', () => {
  // Newest first on purpose for the check: the view has to sort them itself.
  const records = [
    { dayDate: '2026-03-02', pain: 1, temperature: 36.5 },
    { dayDate: '2026-03-01', pain: 0 },
  ];
  const cycles = [{ id: '1', startDate: '2026-03-01', cycleLength: 28, periodLength: 5 }];
  const view = (range: 'month' | 'year', of = records, periods = cycles) =>
    buildTrendView(of, periods, on('2026-03-08'), range, READER);
  // In the year view periods win, although temperature and pain are there as well.
  expect(view('year').series.map(({ name }) => name)).toEqual(['周期长度', '行经天数']);
  expect(view('year', records, []).chartTitle).toBe('基础体温（℃）');
  // Pain averages (1 + 0) / 2 = 0.5 over both days, while the one temperature gives the curve its
  // single label.
  expect(view('month')).toMatchObject({ labels: ['3/2'], avgPain: 0.5, avgTemp: 36.5, tempCount: 1 });
  // A pain of 0 is a note like others, so it still makes a curve.
  expect(view('month', records.slice(1))).toMatchObject({ chartTitle: '痛经评分', avgPain: 0 });
  expect(view('month', [])).toMatchObject({ labels: [], series: [], chartTitle: '' });
});

test('advice goes to the first group that has a word of it', () => {
  // The second text has a word of both diet and avoidance; diet stands earlier and takes it. The
  // groups come out in the order of the categories, not of the input.
  const groups = groupCycleAdvice(['避免久坐', '宜食温热，避免生冷', '多晒太阳']);
  expect(groups.map(({ title, items }) => [title, items[0]])).toEqual([
    ['饮食调理', '宜食温热，避免生冷'],
    ['禁忌注意', '避免久坐'],
    ['综合建议', '多晒太阳'],
  ]);
});

// The empty text counts as 0 and is raised to 18, while "abc" falls back to 28.
test.each([
  ['', 18],
  ['abc', 28],
  ['61', 60],
  ['27.6', 28],
])('a cycle length of "%s" is kept as %i', (text, days) => {
  expect(clampInt(text, 18, 60, 28)).toBe(days);
});
