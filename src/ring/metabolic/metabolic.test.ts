import AsyncStorage from '@react-native-async-storage/async-storage';

import type { PpgMorphology } from './analyzePpg';
import { estimateMetabolic, type MetabolicInput } from './estimateMetabolic';
import { ageFromBirth, bmiFrom } from './metabolicProfile';
import {
  buildCalibrations,
  listMeasurements,
  saveMeasurement,
  type MetabolicMeasurement,
} from './metabolicStore';
import { combineEstimates, estimateSampleRate, loadPpgRateSetting, recordRateSample } from './ppgRate';

const HOUR = 3_600_000;
let clock = Date.parse('2026-03-03T08:00:00Z');
beforeEach(async () => {
  jest.spyOn(Date, 'now').mockImplementation(() => clock);
  jest.spyOn(console, 'warn').mockImplementation();
  await AsyncStorage.clear();
});

const ppg = { quality: 0.9, reflectionIndex: 0.4, perfusionIndex: 1.52, rateAssumed: false } as PpgMorphology;
const KNOWN: MetabolicInput = {
  ppg,
  vitals: { hrv: 34, heartRate: 77, sleepHours: 6.5, bloodOxygen: 96, temperature: 36.4 },
  profile: { age: 50 },
};
const points = (...values: number[]) => values.map((value, at) => ({ at, index: 40 + 10 * at, value }));

test('an estimate rests on what is known', () => {
  const estimate = estimateMetabolic('glucose', KNOWN);
  expect(estimate).toMatchObject({
    trendIndex: 59,
    trendLabel: 'watch',
    confidenceLabel: 'high',
    value: null,
  });
  expect(estimate.factors.map(({ key, direction, value }) => [key, direction, value].join(' '))).toEqual([
    'hrv up 34 ms',
    'temp down ±0.0℃',
    'pi up 1.5%',
    'rhr up 77 bpm',
    'spo2 up 96.0%',
    'ri flat 0.40',
    'sleep flat 6.5 h',
    'age flat 50 岁',
  ]);
});

test('five readings of a meter turn the index into a concentration', () => {
  const calibrations = points(5, 5.6, 6.2, 6.8, 7.4);
  const estimate = estimateMetabolic('glucose', { ...KNOWN, calibrations });
  expect(estimate).toMatchObject({ value: 6.1, calibration: { n: 5, rmse: 0 } });
  expect(estimate.confidence).toBeCloseTo(0.8);
  const less = { ...KNOWN, ppg: { ...ppg, rateAssumed: true }, calibrations: calibrations.slice(1) };
  expect(estimateMetabolic('glucose', less)).toMatchObject({ value: null, confidenceLabel: 'medium' });
});

test('a poor wave gives no trend', () => {
  const poor = { ...ppg, quality: 0.3, rateAssumed: true };
  const estimate = estimateMetabolic('lipid', { ppg: poor, vitals: { hrv: 34, heartRate: 77 } });
  expect(estimate).toMatchObject({
    trendIndex: null,
    confidence: 0,
    sufficiency: {
      ok: false,
      missing: ['睡眠时长', '夜间血氧', '体重指数', '年龄'],
      note: '本次脉搏波形质量偏低，暂不生成趋势',
    },
  });
  expect(estimate.factors.map(({ weight }) => weight)).toEqual([0.38, 0.19, 0.22, 0.22]);
});

test.each([
  ['1990', 33],
  ['1990-03-01', 34],
  ['2020-01-01', null],
  ['1899-12-31', null],
  ['', null],
])('on 1 March 2024 somebody born in %p is %p', (birth, age) => {
  expect(ageFromBirth(birth, new Date(2024, 2, 1))).toBe(age);
});

test('a height in metres is no height', () => {
  expect([bmiFrom('170cm', '65kg'), bmiFrom(1.7, 65)]).toEqual([22.5, null]);
});

test('captures that agree set the ring’s rate, those that do not leave it', async () => {
  const run = estimateSampleRate([20, 21, 19, 20], 75)!;
  expect(run).toEqual({ hz: 25, beatsSamples: 20, referenceHeartRate: 75, beats: 4 });
  expect(estimateSampleRate([20, 21, 19], 75)).toBeNull();

  await recordRateSample({ ...run, hz: 24 });
  await recordRateSample(run);
  expect(await loadPpgRateSetting()).toMatchObject({ hz: 25, runs: 1, calibrated: true });
  clock += HOUR;
  expect(await recordRateSample({ ...run, hz: 27 })).toMatchObject({ hz: 26, confidence: 'medium' });
  clock += HOUR;
  const combination = await recordRateSample({ ...run, hz: 40 });
  expect(combination.reason).toMatch(/离散度 \d+\.\d%（需 ≤6%）/);
  expect((await loadPpgRateSetting()).hz).toBe(26);
  const hearts = (...rates: number[]) => rates.map((referenceHeartRate) => ({ ...run, referenceHeartRate }));
  expect(combineEstimates(hearts(62, 66, 70)).confidence).toBe('high');
  expect(combineEstimates(hearts(62, 64, 66)).confidence).toBe('medium');
});

test('each measurement is set beside one reading at most, the newer of two that are as near', async () => {
  const measured = (at: number, trendIndex: number) =>
    saveMeasurement({ at, trendIndex, kind: 'glucose' } as MetabolicMeasurement);
  await measured(clock - 2 * HOUR, 40);
  await measured(clock, 50);
  const reading = (hours: number, value: number | string) => ({
    measuredAt: new Date(clock + hours * HOUR).toISOString(),
    value,
  });
  const readings = [
    reading(-1, '5.6 mmol/L'),
    reading(1, 7),
    reading(-14, 5),
    reading(-14.01, 5),
    reading(12, ''),
  ];
  expect(await buildCalibrations('glucose', readings)).toEqual([
    { value: 5.6, at: clock, index: 50 },
    { value: 5, at: clock - 2 * HOUR, index: 40 },
  ]);
  expect(await buildCalibrations('lipid', readings)).toEqual([]);

  clock += 90 * 24 * HOUR;
  expect(await listMeasurements()).toHaveLength(2);
  await measured(clock, 60);
  expect(await listMeasurements()).toMatchObject([{ trendIndex: 60 }, { trendIndex: 50 }]);
});
