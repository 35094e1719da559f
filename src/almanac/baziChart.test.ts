import { calcBazi } from './baziChart';
import { shichen } from './doubleHours';
import { pillarFromGanZhi } from './pillars';
import { currentTerm } from './solarTerms';

test.each([
  // A tie takes the first of the highest and the last of the lowest.
  [new Date(1990, 5, 15, 9, 30), '庚午 壬午 辛亥 癸巳', '火', '土'],
  [new Date(1988, 8, 12, 7, 20), '戊辰 辛酉 庚午 庚辰', '金', '水'],
  // Year and month change on 4 February; 23:00 begins an hour, not a day.
  [new Date(1984, 1, 3, 23, 0), '癸亥 乙丑 丁卯 庚子', '水', '金'],
  [new Date(1984, 1, 4, 0, 0), '甲子 丙寅 戊辰 壬子', '木', '金'],
  [new Date(2000, 0, 1, 12, 0), '己卯 丙子 戊午 戊午', '火', '金'],
  [new Date(2026, 0, 5, 23, 0), '乙巳 戊子 己卯 甲子', '木', '金'],
])('the chart of %s is %s', (birth, labels, dominant, weakest) => {
  const chart = calcBazi(birth);
  expect(Object.values(chart.pillars).map(({ label }) => label)).toEqual(labels.split(' '));
  expect([chart.dominant, chart.weakest]).toEqual([dominant, weakest]);
});

test.each([
  [new Date(2026, 0, 3, 10), '冬至', '气', '小寒', 2],
  [new Date(2026, 0, 6), '小寒', '节', '大寒', 14],
  [new Date(2026, 1, 3, 23, 59), '大寒', '气', '立春', 1],
  [new Date(2026, 1, 4), '立春', '节', '雨水', 14],
  [new Date(2026, 11, 25, 8), '冬至', '气', '小寒', 11],
])('%s lies in %s', (date, name, kind, nextName, daysToNext) => {
  expect(currentTerm(date)).toEqual({ name, kind, nextName, daysToNext });
});

test('double-hours begin on odd hours', () => {
  const at = (hours: number, minutes: number) => shichen(new Date(2026, 0, 1, hours, minutes));
  expect([at(0, 59), at(1, 0), at(22, 59), at(23, 0)].map(({ branch, range }) => branch + range)).toEqual([
    '子23:00–01:00',
    '丑01:00–03:00',
    '亥21:00–23:00',
    '子23:00–01:00',
  ]);
});

test('only labels of the sixty-pair cycle are pillars', () => {
  expect(pillarFromGanZhi(' 甲子 ')).toMatchObject({ stem: '甲', branchElement: '水' });
  expect(['甲丑', '甲', '甲子年', ''].map(pillarFromGanZhi)).toEqual([null, null, null, null]);
});
