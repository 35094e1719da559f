import { kv } from '@/core/storage/kv';

test('an open page keeps a schedule: daily notices come each day, others once, cancelled ones never', async () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 1, 7, 0) });
  const shown: string[] = [];
  Object.assign(globalThis, {
    document: { querySelector: () => null },
    Notification: function (title: string) {
      shown.push(title);
    },
  });
  const notices = jest.requireActual<typeof import('./systemNotices.web')>('./systemNotices.web');

  const daily = { hour: 7, minute: 30 };
  await notices.scheduleNotice('a/daily', { title: 'daily', body: '' }, daily);
  await notices.scheduleNotice('a/once', { title: 'once', body: '' }, new Date(2026, 4, 1, 20, 0));
  await notices.scheduleNotice('a/never', { title: 'never', body: '' }, daily);
  await notices.cancelNotice('a/never');
  await jest.advanceTimersByTimeAsync(36 * 3_600_000);
  expect(shown).toEqual(['daily', 'once', 'daily']);
  expect(await notices.scheduledNoticeIds()).toHaveLength(1);

  // The page is closed for a night and a morning.
  jest.clearAllTimers();
  jest.setSystemTime(new Date(2026, 4, 4, 9, 0));
  jest.resetModules();
  const device = jest.requireActual<typeof import('@/core/storage/kv')>('@/core/storage/kv');
  for (const key of ['schedule', 'looked-at']) {
    const name = `@chenglan/notices/${key}/v1`;
    await device.kv.set(name, (await kv.get(name))!);
  }
  const tell = jest.fn();
  jest.doMock('@/core/dialogs/showAlert', () => ({ showAlert: tell }));
  jest.requireActual('./systemNotices.web');
  await jest.advanceTimersByTimeAsync(30_000);
  expect(tell.mock.calls).toEqual([[expect.any(String), '05-04 07:30 daily']]);
  expect(shown).toHaveLength(3);
});
