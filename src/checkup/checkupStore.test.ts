import {
  appendLocalVitalRecord,
  cacheVitalRecords,
  isValidPendingVitalCheckup,
  readLocalVitalRecords,
  type VitalCheckupRecord,
} from './checkupStore';

const MINUTE = 60_000;

test.each([
  [{ id: 'a', startedAt: 0 }, 30 * MINUTE, true],
  [{ id: 'a', startedAt: 0 }, 30 * MINUTE + 1, false],
  [{ id: 'a', startedAt: MINUTE + 1 }, 0, false],
  [{ id: '', startedAt: 0 }, 0, false],
  [{ id: 'a', startedAt: '0' }, 0, false],
  [null, 0, false],
])('%j at %d goes on: %s', (pending, now, isValid) => {
  expect(isValidPendingVitalCheckup(pending, now)).toBe(isValid);
});

test('a checkup that the service has not come to stays in the list until the service has it', async () => {
  const record = (id: string, abnormalCount: number, day: string): VitalCheckupRecord => ({
    id,
    abnormalCount,
    measuredAt: `2026-03-${day}T08:00:00Z`,
    deviceName: '',
    durationSec: 120,
    totalCount: 5,
  });
  const listed = async () =>
    (await readLocalVitalRecords()).map(({ id, abnormalCount }) => `${id} ${abnormalCount}`);

  await cacheVitalRecords([record('old', 0, '01'), record('gone', 0, '02')]);
  await appendLocalVitalRecord(record('new', -1, '08'));
  await cacheVitalRecords([record('old', 0, '01')]);
  expect(await listed()).toEqual(['new -1', 'old 0']);
  await cacheVitalRecords([record('new', 2, '08'), record('old', 0, '01')]);
  expect(await listed()).toEqual(['new 2', 'old 0']);
});
