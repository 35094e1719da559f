import { CONNECTORS, connectorsOfGroup, defaultScopes, getConnector } from './connectorCatalogue';
import { addTrace } from './connectorTraces';
import { nextEvening, remindTonight, reportUsage } from './localActions';

const mockScheduled: unknown[][] = [];
let mockGranted = true;
jest.mock('@/core/notices/systemNotices', () => ({
  askPermission: async () => ({ granted: mockGranted }),
  scheduleNotice: async (...notice: unknown[]) => void mockScheduled.push(notice),
}));

test('every action needs a scope of its connector, and acts in one way', () => {
  for (const connector of CONNECTORS) {
    for (const { scope, webUrl, localExec } of connector.actions) {
      expect(defaultScopes(connector)).toContain(scope);
      expect(!!webUrl).not.toBe(!!localExec);
    }
  }
  expect(getConnector('constructor')).toBeUndefined();
  expect(connectorsOfGroup('music').map(({ key }) => key)).toEqual(['netease-music', 'qq-music']);
});

test('words are encoded once on their way into an address', () => {
  const linkOf = (key: string) => getConnector(key)!.actions[0].appUrl!('古琴 静心');
  expect(linkOf('taobao')).toContain(`q=${encodeURIComponent('古琴')}%20`);
  const params = linkOf('jd').split('params=')[1];
  expect(JSON.parse(decodeURIComponent(params))).toMatchObject({ category: 'jump', keyword: '古琴 静心' });
  expect(linkOf('pdd')).toBe('pinduoduo://');
});

test('a reminder rings this evening or the next, and never where notices are refused', async () => {
  expect(nextEvening(new Date(2026, 2, 8, 19, 59, 59)).getDate()).toBe(8);
  expect(nextEvening(new Date(2026, 2, 8, 20, 0, 0)).getDate()).toBe(9);
  expect(await remindTonight('喝水')).toMatch(/^已写入系统提醒：[今明]晚 20:00「喝水」$/);
  mockGranted = false;
  await expect(remindTonight('喝水')).rejects.toThrow('通知没有打开');
  expect(mockScheduled).toHaveLength(1);
});

test('the report on the week counts what happened', async () => {
  const run = { connectorKey: 'qq-music', actionKey: 'play', keyword: '', source: '', returned: null };
  await addTrace({ ...run, returnKind: 'play', status: 'launched' });
  await addTrace({ ...run, returnKind: 'play', status: 'denied' });
  expect(await reportUsage('')).toContain('（全部连接器）：近 7 天经澄岚执行 1 次，其中打开音乐 1 次');
});
