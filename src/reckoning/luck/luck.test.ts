import { streakWith } from './luckStreak';
import type { LuckToday } from './luckToday';
import { buildLuckShareText } from './luckWords';

const DAY = 86_400_000;

test('looks on consecutive days count up, a missed day begins anew, a second look counts nothing', () => {
  const monday = Date.UTC(2026, 2, 9, 1);
  const first = streakWith(monday, { count: 0, last: '' })!;
  expect(first).toEqual({ count: 1, last: '2026-03-09' });
  expect(streakWith(monday + 1000, first)).toBeUndefined();
  expect(streakWith(monday + DAY, first)).toEqual({ count: 2, last: '2026-03-10' });
  expect(streakWith(monday + 2 * DAY, first)?.count).toBe(1);
});

test('the words to pass on name a tip only when there is one', () => {
  const luck = { level: '慎', score: 58, dominantWuxing: '水', yi: ['出行', '沐浴', '裁衣'], ji: ['动土'] };
  const lucky = { color: '玄蓝', direction: '北', time: '亥时' };
  const today = { ganzhiDate: '辛未日', luck: { ...luck, lucky } } as unknown as LuckToday;
  const t = (text: string) => text;
  const lines = buildLuckShareText(t, today).split('\n');
  expect(lines).toHaveLength(5);
  expect(lines.slice(0, 3)).toEqual([
    '今日宜静不宜动，养精蓄锐 #澄岚今日运气',
    '运势评级：慎（58分）｜ 今日水行当令',
    '宜：出行、沐浴、裁衣 ｜ 忌：动土',
  ]);
  expect(buildLuckShareText(t, today, { tip: '', stateFocus: '安神' }).split('\n')[4]).toBe('今日专属：安神');
});
