import { api } from '@/core/requests/api';
import { getLifeMemberCache } from '@/core/storage/lifeCache';

import { clearAuthedPrefetch, prefetchAuthedHome, takePrefetch } from './prefetch';

jest.mock('@/core/requests/api', () => ({ api: { get: jest.fn() } }));

const REPLIES: Record<string, object> = {
  '/conversations': { code: 0, data: [{ id: 1 }] },
  '/life-archive/member-overview?memberId=self': { lifeIndex: { value: 80 } },
  '/notifications': { code: 0, data: [{ id: 2 }], unread: 3 },
  '/profile': { code: 0, data: { nickname: '安', avatar: null } },
};

beforeEach(() => jest.mocked(api.get).mockImplementation(async (path) => REPLIES[path] as never));

const arrived = () => new Promise(setImmediate);

test('each screen takes its answer once; a reply of no use is dropped', async () => {
  prefetchAuthedHome('token');
  await arrived();
  expect(takePrefetch('notifications')).toEqual({ list: [{ id: 2 }], unread: 3 });
  expect(takePrefetch('notifications')).toBeUndefined();
  expect(takePrefetch('profile')).toEqual({ avatar: '', nickname: '安', declaration: '', chenglan_id: '' });
  expect(takePrefetch('member-overview')).toBeUndefined();
  expect(getLifeMemberCache('self')).toBeUndefined();
});

test('answers to the last user do not reach the next', async () => {
  prefetchAuthedHome('ann');
  clearAuthedPrefetch();
  await arrived();
  expect(takePrefetch('conversations')).toBeUndefined();
});
