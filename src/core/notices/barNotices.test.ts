import { cacheMasterEnabled, isStaleVersionNotice, syncBarNotifications } from './barNotices';
import { resolveNotifTarget } from './noticeTarget';
import type { SystemNotice } from './systemNotice';

const mockShown: SystemNotice[] = [];
let mockGranted = true;
jest.mock('./systemNotices', () => ({
  readPermission: async () => ({ granted: mockGranted, canAsk: false }),
  setNoticeChannel: async () => {},
  showNotice: async (notice: SystemNotice) => void mockShown.push(notice),
}));
jest.mock('@/core/config/variant', () => ({ EFFECTIVE_VERSION_NAME: '1.2.22' }));

const agoMs = (ms: number) => new Date(Date.now() - ms).toISOString();
const HOUR = 3_600_000;
const notice = (id: string, more: object = {}) => ({ id, title: `标题${id}`, summary: '摘要', ...more });
const titles = () => mockShown.splice(0).map(({ title }) => title.replace('标题', ''));

test('only what is new reaches the bar: one notice at first, three later, none twice', async () => {
  const inbox = [
    notice('old', { created_at: agoMs(48 * HOUR) }),
    notice('fresh', { created_at: agoMs(2 * HOUR) }),
    notice('newest', { created_at: agoMs(60_000) }),
  ];
  mockGranted = false;
  await syncBarNotifications(inbox);
  mockGranted = true;
  await Promise.all([syncBarNotifications(inbox), syncBarNotifications(inbox)]);
  expect(titles()).toEqual(['fresh']);

  const later = ['a', 'b', 'c', 'd'].map((id) => notice(id));
  await syncBarNotifications([notice('read', { read: true }), ...later, ...inbox]);
  expect(titles()).toEqual(['a', 'b', 'c']);

  await cacheMasterEnabled(false);
  await syncBarNotifications([notice('muted'), ...inbox]);
  await cacheMasterEnabled(true);
  await syncBarNotifications([notice('muted'), notice('next', { summary: '' }), ...inbox]);
  expect(mockShown).toEqual([
    { title: '标题next', body: '标题next', data: { notifId: 'next', route: '/notifications' } },
  ]);
});

test('a version that is already here is no news', () => {
  const titles = ['版本更新 v1.2.22', '版本更新v1.2.9', '版本更新 1.3.0 上线', '版本更新 V1.0.0', '活动'];
  expect(titles.map(isStaleVersionNotice)).toEqual([true, true, false, false, false]);
});

test.each([
  [{ route: ' /vital-alert ', notifId: 5 }, { pathname: '/vital-alert' }],
  [
    { route: '/notifications', notifId: 'x1' },
    { pathname: '/notifications', params: { id: 'x1' } },
  ],
  [
    { route: 'notifications', notifId: 'x1' },
    { pathname: '/notification-detail', params: { id: 'x1' } },
  ],
  [{ route: 'https://example.org' }, undefined],
  [null, undefined],
])('a tap on %j opens %j', (data, target) => {
  expect(resolveNotifTarget(data)).toEqual(target);
});
