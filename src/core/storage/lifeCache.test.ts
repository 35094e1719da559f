const KEY = '@chenglan/life-cache/v1';
const stored = JSON.stringify({
  overview: { data: 'old overview', savedAt: 1 },
  members: {
    self: { data: 'old self', savedAt: 1 },
    mother: { data: 'old mother', savedAt: 1 },
    odd: { data: 1 },
  },
});

/** A run of the app that finds the copy above. */
async function run() {
  jest.resetModules();
  const { kv } = jest.requireActual<typeof import('./kv')>('./kv');
  await kv.set(KEY, stored);
  return { kv, cache: jest.requireActual<typeof import('./lifeCache')>('./lifeCache') };
}

beforeEach(() => jest.useFakeTimers());

test('what this run has saved wins over the stored copy, and both are written together', async () => {
  const { kv, cache } = await run();
  const hydration = cache.hydrateLifeCache();
  cache.saveLifeMember('self', 'new self');
  cache.saveLifeOverview(null);
  await hydration;
  const known = ['self', 'mother', 'odd'].map((id) => cache.getLifeMemberCache(id)?.data);
  expect(known).toEqual(['new self', 'old mother', undefined]);
  expect(cache.getLifeOverviewCache()?.data).toBe('old overview');

  await jest.advanceTimersByTimeAsync(250);
  expect(await kv.get(KEY)).toMatch(/old overview.*new self/);
});

test('what was emptied stays empty, though the stored copy was still being read', async () => {
  const { kv, cache } = await run();
  const hydration = cache.hydrateLifeCache();
  cache.saveLifeMember('self', 'new self');
  cache.clearLifeCache();
  await hydration;
  await jest.advanceTimersByTimeAsync(250);
  expect(cache.hasLifeBaseCache()).toBe(false);
  expect(await kv.get(KEY)).toBeNull();
});

test('a cache too large for the store stays in memory only', async () => {
  const { kv, cache } = await run();
  cache.saveLifeFamily('x'.repeat(262_144));
  await jest.advanceTimersByTimeAsync(250);
  expect(cache.getLifeFamilyCache()).toBeDefined();
  expect(await kv.get(KEY)).toBe(stored);
});
