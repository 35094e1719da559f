import { tpl, type Translate } from '@/i18n/tpl';

import type { MetricCard } from '../metricCard';
import { computeBandBuckets, LEVEL_BANDS, STRESS_BANDS } from './bands';
import { bloodPressureStats } from './bloodPressureStats';
import { dayStatsOf } from './dayStats';
import type { TempUnit } from '@/core/vitals/temperature';

const t: Translate = (text) => text;
const cardOf = (values: (number | null)[]) =>
  ({ trend: { labels: [], values: [] }, trends: { day: { labels: [], values } } }) as unknown as MetricCard;
const told = (key: string, values: (number | null)[], tempUnit: TempUnit = 'C') =>
  dayStatsOf(key, cardOf(values), { t, tempUnit })?.text;

test('shares come to a hundred, with what rounding left on the first band that has any', () => {
  const shares = (values: number[], bands = STRESS_BANDS) =>
    computeBandBuckets(values, bands).map(({ pct }) => pct);
  expect(shares([100, 100])).toEqual([0, 0, 0, 100]);
  expect(shares([40, 70, 90, 90, 90, 90])).toEqual([0, 16, 17, 67]);
  expect(shares([10, 30, 60], LEVEL_BANDS)).toEqual([34, 33, 33, 0]);
});

test.each<[key: string, values: (number | null)[], parts: string[]]>([
  [
    'anxiety',
    [10, 30, 60, 90],
    ['48 分，处于「轻度」', '3:00 前后（90 分）', '「正常」档位为主（占 25%）', '心境平稳'],
  ],
  ['fatigue', [30, 40, 45, 80], ['49 分，处于「正常」', '以正常档为主']],
  ['stress', [-1, -1, 35, 50], ['低谷出现在 2:00 前后（35 分）']],
  ['bloodOxygen', [97, 94], ['夜间血氧略低于 95%']],
  ['bloodOxygen', [97, 93], ['明显低血氧时段']],
  ['heartRate', [72, 130], ['平均心率偏快', '处于偏快水平']],
  ['bloodSugar', [2.6, 5, 6, 6, 6, 6, 6], ['平均值看不出来']],
  ['bloodSugar', [3, 3, 3, 3, 13], ['处于正常范围（空腹 3.9-6.1 mmol/L）', '最高 13 mmol/L', '≥11.1 mmol/L']],
])('%s of %j is told as %j', (key, values, parts) => {
  const text = told(key, values)!;
  for (const part of parts) expect(text).toContain(part);
});

test('a temperature is written in the reader’s degrees, and judged in Celsius', () => {
  const text = told('temperature', [36.4, 37.6], 'F')!;
  expect(text).toContain('全天平均体温 98.6°F，处于正常范围（96.8-98.9°F）');
  expect(text).toContain('（97.5°F），最高出现在 1:00 前后（99.7°F）。全天平均体温正常，但峰值偏高');
});

test('nobody is praised for a rhythm that was hardly measured, and a day without readings says nothing', () => {
  expect(told('heartRate', [null, 60, 62])).toContain('当日只有 2 个时段的读数');
  expect(
    told(
      'heartRate',
      Array.from({ length: 24 }, () => 70),
    ),
  ).toContain('昼夜节律良好');
  expect(told('heartRate', [0, null])).toBeUndefined();
});

test('only hours with both values count as blood pressure', () => {
  const stats = (sys: (number | null)[], dia: (number | null)[]) => {
    const day = [
      { name: '', values: sys },
      { name: '', values: dia },
    ];
    return bloodPressureStats({ ...cardOf([]), multiSeries: { day } }, t);
  };
  const one = stats([null, 128, 200], [null, 82, null])!;
  expect([one.maxSys, one.maxDia, one.minSys]).toEqual([128, 82, 128]);
  expect(one.text).toContain(tpl(t, '全天平均血压 {a}/{b} mmHg，分级属「正常」', { a: 128, b: 82 }));
  expect(stats([120, 120], [95, 95])!.text).toContain('轻度偏高');
  expect(stats([185, 112, 112, 112], [112, 72, 72, 72])!.text).toContain('平均值看不出来');
  expect(stats([85], [70])!.text).toContain('「偏低」');
  expect(stats([120], [])).toBeUndefined();
});
