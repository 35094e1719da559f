import { callServer } from '@/core/requests/callServer';

import { HEALTH_REPORTS } from './healthReports';

jest.mock('@/core/requests/callServer', () => ({
  ...jest.requireActual('@/core/requests/callServer'),
  callServer: jest.fn(),
}));

const dayAgo = (days: number) => new Date(Date.UTC(2026, 5, 30) - days * 86_400_000).toISOString();

test('many checkups come in pages, each with the inquiries of its time, and keep their numbers', async () => {
  const checkups = Array.from({ length: 120 }, (_, days) => ({
    ...{ id: `c${days}`, deviceName: '', durationSec: 120, totalCount: 5, abnormalCount: 0 },
    measuredAt: dayAgo(days),
  }));
  const inquiries = [10.5, 49.5, 70.5, 200].map((days) => ({ reportId: `i${days}`, date: dayAgo(days) }));
  jest.mocked(callServer).mockImplementation(async (path, { query } = {}) => {
    if (path !== 'vital-checkups') return { records: inquiries };
    const [offset, limit] = [Number(query!.offset), Number(query!.limit)];
    const items = checkups.slice(offset, offset + limit);
    return { items, total: checkups.length, hasMore: offset + limit < checkups.length };
  });
  const pages = await Promise.all([0, 1, 2].map(HEALTH_REPORTS.load));
  const rows = pages.flatMap(({ items }) => items);
  expect(pages.map(({ hasMore, total }) => ({ hasMore, total }))).toEqual([
    { hasMore: true, total: 124 },
    { hasMore: true, total: 124 },
    { hasMore: false, total: 124 },
  ]);
  expect(new Set(rows.map(({ key }) => key)).size).toBe(124);
  expect(rows).toHaveLength(124);
  expect(rows.map(({ at }) => at)).toEqual(rows.map(({ at }) => at).sort((a, b) => b.localeCompare(a)));
  const titleOf = (id: string) => rows.find((row) => row.id === id)!.title;
  expect(['c0', 'c50', 'c119'].map(titleOf)).toEqual(
    [120, 70, 1].map((n) => expect.stringContaining(` ${n} `)),
  );
});
