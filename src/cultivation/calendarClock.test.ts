import { fmtDate } from '@/almanac/calendarDays';

import { aheadMs, clockIn, ownZone } from './calendarClock';

const HOUR_MS = 3_600_000;

test('the calendar goes by the chosen zone, and by the device until one is chosen', () => {
  const now = new Date('2026-03-01T20:00:00Z');
  expect(aheadMs(undefined, now)).toBe(0);
  expect(aheadMs(ownZone(now), now)).toBe(0);
  expect(fmtDate(clockIn('东八区', now))).toBe('2026-03-02');
  expect(fmtDate(clockIn('西八区', now))).toBe('2026-03-01');
  expect(aheadMs('东九区', now) - aheadMs('东七区', now)).toBe(2 * HOUR_MS);
});
