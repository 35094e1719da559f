import { fmtRelative } from './recordTime';

const NOW = new Date(2026, 2, 8, 12).getTime();
const MINUTE = 60_000;

test.each([
  [59_000, '刚刚'],
  [-5 * MINUTE, '刚刚'],
  [59 * MINUTE, '59 分钟前'],
  [60 * MINUTE, '1 小时前'],
  [24 * 60 * MINUTE - MINUTE, '23 小时前'],
  [47 * 60 * MINUTE, '1 天前'],
  [30 * 24 * 60 * MINUTE, '2026-02-06'],
])('%i ms ago is told as %s', (passed, told) => {
  expect(fmtRelative(new Date(NOW - passed).toISOString(), String, NOW)).toBe(told);
});

test('what is no time is told as nothing', () => expect(fmtRelative('soon', String, NOW)).toBe(''));
