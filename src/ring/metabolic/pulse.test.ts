import { analyzePpg, bestSegment, toSeries } from './analyzePpg';
import { findPeaks } from './pulsePeaks';

/** A pulse as the ring sends it, with its second wave. */
const pulseOf = (heartRate: number, seconds: number, level = 40_000) =>
  Array.from({ length: seconds * 25 }, (_, place) => {
    const ms = (place * 40) % (60_000 / heartRate);
    const bump = (at: number, height: number) => height * Math.exp(-(((ms - at) / 60) ** 2));
    return level + bump(160, 500) + bump(400, 90);
  });

test('a clean pulse is counted and rated', () => {
  const morphology = analyzePpg(toSeries(pulseOf(60, 29.4)), { sampleRateHz: 25, minPeakGapMs: 500 });
  expect(morphology).toMatchObject({ heartRate: 60, rmssd: 0, rateAssumed: false, sampleCount: 735 });
  expect(morphology.quality).toBeGreaterThan(0.95);
  expect(morphology.beats[3]).toMatchObject({ rrMs: 1000, rrSamples: 25 });
  expect(morphology.perfusionIndex).toBeCloseTo(0.9, 1);
});

test.each([
  ['none', [], {}],
  ['too slow a rate', pulseOf(60, 10), { sampleRateHz: 7.9 }],
  ['under a second and a half', pulseOf(60, 2).slice(0, 38), {}],
  ['three beats', pulseOf(60, 3), { minPeakGapMs: 500 }],
])('%s gives nothing', (_, values, options) => {
  const series = toSeries(values);
  expect(analyzePpg(series, options)).toMatchObject({ beats: [], quality: 0, sampleCount: series.length });
  expect(bestSegment([series], options)).toBeNull();
});

test('a missing sample leaves its time open', () => {
  expect(toSeries([10, null, 12])).toEqual([
    { t: 0, v: 10 },
    { t: 80, v: 12 },
  ]);
});

test('of two equal peaks that are too close the first stays', () => {
  const points = toSeries([0, 5, 0, 5, 0, 0, 0, 0, 0, 5, 5, 0], 10);
  expect(findPeaks(points, 300)).toEqual([1, 9]);
});
