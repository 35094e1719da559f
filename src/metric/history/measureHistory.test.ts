import type { MeasureHistoryRecord } from '../metricCard';
import { measureDayLabel } from './measureLabels';
import { mergeMeasureHistory, withoutTakenBack } from './measureHistory';

const record = (id: number, more: Partial<MeasureHistoryRecord> = {}): MeasureHistoryRecord => ({
  id,
  measuredAt: new Date(Date.UTC(2025, 0, 1) + id * 60_000).toISOString(),
  value: '70',
  unit: 'bpm',
  level: 'normal',
  levelText: '正常',
  source: 'auto',
  ...more,
});

test('what the server says replaces what was kept, and the newest 200 stay', () => {
  const cached = Array.from({ length: 250 }, (_, id) => record(id));
  const merged = mergeMeasureHistory([record(249, { value: '80' }), record(260)], cached);
  expect(merged).toHaveLength(200);
  expect(merged.slice(0, 2).map(({ id, value }) => [id, value])).toEqual([
    [260, '70'],
    [249, '80'],
  ]);
});

test('what was taken back on another phone leaves this one, older readings stay', () => {
  const cached = [record(1), ...[2, 3, 4].map((id) => record(id, { isTyped: true }))];
  const left = withoutTakenBack(cached, [record(3)], ({ id }) => id !== 4);
  expect(left.map(({ id }) => id)).toEqual([1, 3, 4]);
});

test('days are named by how long ago they were', () => {
  const now = new Date(2025, 2, 9, 4);
  const label = (key: string) => measureDayLabel(key, (text) => text, now);
  expect(['2025-03-09', '2025-03-08', '2025-03-01', '2024-12-31', '?'].map(label)).toEqual([
    '今天',
    '昨天',
    '3月1日',
    '2024年12月31日',
    '?',
  ]);
});
