import { callServer } from '@/core/requests/callServer';

import { HEALTH_REPORTS, healthReportsFrom } from './healthReports';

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

test('an earlier year begins with its own last reports', async () => {
  const inquiries = [...['2026-01-03 09:00', '2019-12-31 21:00', '2018-05-01 09:00'].entries()].map(
    ([place, date]) => ({ reportId: `i${place}`, date }),
  );
  jest.mocked(callServer).mockImplementation(async (path, { query } = {}) => {
    if (path !== 'vital-checkups') return { records: inquiries };
    expect(query).toMatchObject({ until: '2019-12-31' });
    return { items: [], total: 0, hasMore: false };
  });
  const { items } = await healthReportsFrom(2019).load(0);
  expect(items.map(({ id }) => id)).toEqual(['i1', 'i2']);
});
