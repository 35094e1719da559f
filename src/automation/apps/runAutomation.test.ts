import { Linking } from 'react-native';

import { callServer } from '@/core/requests/callServer';

import { activeGrantOf } from './appAutomation';
import { buildLinks } from './automationLinks';
import { runAutomation } from './runAutomation';

jest.mock('@/core/requests/callServer');
let mockGranted = true;
jest.mock('@/core/notices/systemNotices', () => ({
  askPermission: async () => ({ granted: mockGranted }),
  scheduleNotice: async () => 'notice',
}));
const call = jest.mocked(callServer);
const canOpen = jest.spyOn(Linking, 'canOpenURL');
const openURL = jest.spyOn(Linking, 'openURL');

beforeEach(() => {
  jest.clearAllMocks();
  canOpen.mockResolvedValue(true);
  openURL.mockResolvedValue();
});

const run = (capability: string, { needsConfirm = false, confirm = false } = {}) => {
  call.mockImplementation(async (path) =>
    path === 'automation/tasks' ? { id: 7, need_confirm: needsConfirm } : {},
  );
  const [appKey, capabilityKey] = capability.split('/');
  return runAutomation('token', { appKey, capabilityKey, keyword: ' 香 ', confirm });
};
const steps = () => call.mock.calls.map(([path]) => path.replace('automation/tasks', ''));
const end = () => call.mock.calls.at(-1)?.[1]?.body;

test('the app is opened, else its page, and the service hears which', async () => {
  const { app, web } = buildLinks('music', 'music.play', '香');
  expect(await run('music/music.play')).toMatchObject({ ok: true, opened: app, message: '已跳转目标应用' });
  canOpen.mockRejectedValue(new Error('unknown'));
  expect(await run('music/music.play')).toMatchObject({ ok: true, opened: web });
  expect(end()).toMatchObject({ status: 'success', result: { opened: web, keyword: '香' } });

  openURL.mockRejectedValue(new Error('no browser'));
  expect(await run('music/music.play')).toEqual({ ok: false, taskId: 7, message: '打开目标应用失败' });
  expect(end()).toEqual({ status: 'failed', error: 'no browser' });
});

test('what the service holds waits for the user, and the app does its own part itself', async () => {
  const order = 'ecommerce/shopping.order';
  expect(await run(order, { needsConfirm: true })).toMatchObject({ ok: false, taskId: 7 });
  expect([steps(), openURL.mock.calls]).toEqual([[''], []]);
  call.mockClear();
  await run(order, { needsConfirm: true, confirm: true });
  expect(steps()).toEqual(['', '/7/confirm', '/7/finish']);
  expect(canOpen).not.toHaveBeenCalled();

  openURL.mockClear();
  expect(await run('reminder/reminder.write')).toMatchObject({ ok: true, opened: '' });
  mockGranted = false;
  expect(await run('reminder/reminder.write')).toMatchObject({
    ok: false,
    message: expect.stringContaining('通知没有打开'),
  });
  expect(openURL).not.toHaveBeenCalled();
});

test.each([
  ['active', undefined, true],
  ['active', new Date(1000).toISOString(), true],
  ['active', new Date(999).toISOString(), false],
  ['active', 'some day', true],
  ['revoked', undefined, false],
])('a grant that is %s until %s holds: %s', (status, expires_at, holds) => {
  const grant = { id: 1, app_key: 'music', capability_key: 'music.play', status, expires_at };
  expect(!!activeGrantOf([grant], { app: 'music', capability: 'music.play' }, 1000)).toBe(holds);
});
