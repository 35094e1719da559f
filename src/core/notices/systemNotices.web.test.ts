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
  await notices.scheduleNotice({ title: 'daily', body: '' }, daily);
  await notices.scheduleNotice({ title: 'once', body: '' }, new Date(2026, 4, 1, 20, 0));
  await notices.cancelNotice(await notices.scheduleNotice({ title: 'never', body: '' }, daily));
  await jest.advanceTimersByTimeAsync(36 * 3_600_000);
  expect(shown).toEqual(['daily', 'once', 'daily']);
  expect(await notices.scheduledNoticeIds()).toHaveLength(1);
});
