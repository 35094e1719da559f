import { isWithinReach, rangeText, stepDate } from './archivePeriod';
import type { ArchiveRange } from './chartSeries';

const at = (text: string) => new Date(`${text}T21:30:00`);

test.each<[ArchiveRange, string, string, string, string]>([
  ['day', '2026-03-08', '2026年3月8日', '2026-03-07', '2026年3月7日'],
  ['week', '2026-03-08', '3月2日 - 3月8日', '2026-03-01', '2月23日 - 3月1日'],
  ['week', '2026-03-09', '3月9日 - 3月15日', '2026-03-02', '3月2日 - 3月8日'],
  ['month', '2026-01-31', '1月2日 - 1月31日', '2026-01-01', '12月3日 - 1月1日'],
  ['year', '2024-02-29', '2023年3月 - 2024年2月', '2023-03-01', '2022年4月 - 2023年3月'],
])('a %s at %s and the one before', (range, date, text, before, textBefore) => {
  expect(rangeText(String, at(date), range)).toBe(text);
  expect(stepDate(at(date), range, -1)).toEqual(at(before));
  expect(rangeText(String, at(before), range)).toBe(textBefore);
});

test('tomorrow is in reach, the next week is not', () => {
  const now = at('2026-03-08');
  expect(isWithinReach(stepDate(now, 'day', 1), now)).toBe(true);
  expect(isWithinReach(stepDate(now, 'week', 1), now)).toBe(false);
});
