/*
 * Checks that one dangerous value caps the rating of the vitals, however good the others are.
 */
import { selfOf } from '../archive/family';
import { addReadings } from '../archive/readings';
import { forgottenRecords } from '../core/records';
import { ratedScores } from './moduleScores';

const now = new Date(2026, 11, 23, 20);
const at = +now - 3_600_000;

// With 186/118 the mean of 96, 96 and 50 is about 81, which would be 良好; the cap of 69 makes it
// 一般. Three normal values give 96.
test.each([
  ['is no better than its worst value', [186, 118], '一般'],
  ['is as good as all of them', [118, 76], '优秀'],
] as const)('how somebody is measured %s', (_, [value, value2], rating) => {
  const own = forgottenRecords();
  addReadings(own, 'heartRate', [{ at, value: 68, source: 'ring-1' }]);
  addReadings(own, 'bloodOxygen', [{ at, value: 98, source: 'ring-1' }]);
  addReadings(own, 'bloodPressure', [{ at, value, value2, source: 'manual' }]);
  expect(ratedScores(selfOf(own), now, ['vitals']).vitals?.rating).toBe(rating);
});
