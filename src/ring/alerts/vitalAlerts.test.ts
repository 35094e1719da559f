import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import type * as Requests from '@/core/requests/callServer';
import { handPersonalKvTo, personalKv, writePersonal } from '@/core/storage/personalKv';
import { showNotice } from '@/core/notices/systemNotices';
import { alertMessageOf } from '@/core/vitals/alertWords';
import { sendDmMessage } from '@/social/messages/directMessages';

import type { SyncedVitals } from '../sync/syncedVitals';

import { DEFAULT_ALERT_CONFIG, evaluateReading } from './alertRules';
import type { AlertAccount, VitalAlertContact } from './alertStore';
import { composeAlertText } from './familyDelivery';
import { judgeMeasured, judgeSynced, setAlertSender, useVitalAlert } from './vitalAlerts';

const mockUser = { id: 'ann' };
jest.mock('@/social/feed/feedClient', () => ({
  getMyProfileId: async () => `profile of ${mockUser.id}`,
  myId: async () => mockUser.id,
}));
jest.mock('@/core/notices/systemNotices', () => ({
  readPermission: async () => ({ granted: true, canAsk: false }),
  setNoticeChannel: async () => {},
  showNotice: jest.fn(async () => {}),
}));
jest.mock('@/social/messages/directMessages', () => ({
  ...jest.requireActual<object>('@/social/messages/directMessages'),
  sendDmMessage: jest.fn(),
}));

/** What the service has of each account's alerts. */
const mockAccounts = new Map<string, AlertAccount>();
let mockIsOffline = false;
/** It has never heard of alerts. */
let mockIsStrange = false;
jest.mock('@/core/requests/callServer', () => ({
  ...jest.requireActual<object>('@/core/requests/callServer'),
  callServer: async (path: string, { body, method }: Requests.CallOptions = {}) => {
    if (mockIsOffline) throw new Error('offline');
    const { ServerError } = jest.requireActual<typeof Requests>('@/core/requests/callServer');
    if (mockIsStrange) throw new ServerError(404);
    const known = mockAccounts.get(mockUser.id);
    const given = body as never as AlertAccount & VitalAlertContact;
    const account = known ?? (path.endsWith('/phone') ? given : { contacts: [] });
    const state = given?.userId === 'friend' ? 'asked' : 'told';
    if (path.endsWith('/recipients')) account.contacts = [...account.contacts, { ...given, state }];
    else if (method === 'PUT')
      Object.assign(account, given, { config: { ...account.config, ...given.config } });
    mockAccounts.set(mockUser.id, account);
    return structuredClone(account);
  },
}));

const sendMessage = jest.mocked(sendDmMessage);
const FAMILY = [{ userId: 'son', nickname: '一禾' }];

async function signIn(id: string) {
  mockUser.id = id;
  await handPersonalKvTo(id);
  await act(async () => setAlertSender({ id, nickname: 'A$&B' }));
}

async function openAlerts() {
  const { result } = await renderHook(useVitalAlert);
  await act(async () => {});
  return result;
}

let clock = Date.now();
const pass = (minutes: number) => void (clock += minutes * 60_000);
const heartRateNow = (heartRate: number, readAt = clock / 1000): SyncedVitals => ({
  heartRate,
  readAt: { heartRate: readAt },
  time: readAt,
});

beforeEach(async () => {
  jest.spyOn(Date, 'now').mockImplementation(() => clock);
  pass(600);
  await AsyncStorage.clear();
  await signIn(`ann ${clock}`);
  sendMessage.mockReset().mockResolvedValue({ id: 'sent' } as never);
});

test.each`
  metric           | value   | level         | threshold
  ${'heartRate'}   | ${150}  | ${'critical'} | ${150}
  ${'heartRate'}   | ${149}  | ${'warning'}  | ${120}
  ${'heartRate'}   | ${50}   | ${'warning'}  | ${50}
  ${'heartRate'}   | ${230}  | ${undefined}  | ${undefined}
  ${'temperature'} | ${3790} | ${'warning'}  | ${37.8}
  ${'bloodOxygen'} | ${0}    | ${undefined}  | ${undefined}
`('$metric of $value is $level', ({ metric, value, level, threshold }) => {
  const result = evaluateReading(metric, value, DEFAULT_ALERT_CONFIG);
  expect(result?.level).toBe(level);
  expect(result?.threshold).toBe(threshold);
});

test('the texts of an alert', () => {
  const t = (text: string) => text;
  const crossing = { level: 'critical', direction: 'high', threshold: 150 };
  const message = alertMessageOf({ ...crossing, metric: 'heartRate', value: 152 }, t);
  expect(message).toBe('【紧急】心率偏高：152bpm（阈值 150bpm）');
  const entry = { level: 'critical', message, at: +new Date(new Date().getFullYear(), 2, 3, 7, 5) } as never;
  expect(composeAlertText(entry, 'A$&B', t).split('\n').slice(0, 3)).toEqual([
    '【澄岚健康预警】A$&B 体征异常',
    `紧急 · ${message}`,
    '测量于 03-03 07:05',
  ]);
});

test('a critical reading is told once, here and to the family', async () => {
  const alerts = await openAlerts();
  await act(() => alerts.current.addContact(FAMILY[0]));
  const reading = heartRateNow(160);
  await act(() => judgeSynced(reading));
  await waitFor(() => expect(alerts.current.log[0].delivery).toEqual({ total: 1, sent: 1, failed: 0 }));
  expect(alerts.current.active).toMatchObject({ metric: 'heartRate', value: 160, source: 'auto' });

  // Every sync brings the last reading of a ring that has been taken off.
  pass(60);
  await act(() => judgeSynced(reading));
  expect(alerts.current.log).toHaveLength(1);
  expect(sendMessage).toHaveBeenCalledTimes(1);
});

test("a fever is told in the unit of one's own thermometer", async () => {
  await personalKv.set('@life-archive/temp-unit', 'F');
  await openAlerts();
  const readAt = clock / 1000;
  await act(() => judgeSynced({ temperature: 4000, readAt: { temperature: readAt }, time: readAt }));
  const told = expect.objectContaining({ body: expect.stringMatching(/：104°F/) });
  await waitFor(() => expect(showNotice).toHaveBeenCalledWith(told, expect.anything()));
});

test('what was critical hours ago is told with its time, but as no emergency', async () => {
  const alerts = await openAlerts();
  const readAt = clock / 1000 - 20 * 3600;
  await act(() => judgeSynced(heartRateNow(160, readAt)));
  expect(alerts.current.log).toMatchObject([{ level: 'warning', at: readAt * 1000 }]);
  expect(alerts.current.active).toBeNull();
});

test('a test says that it is one, and holds back no real alert', async () => {
  const alerts = await openAlerts();
  await act(() => alerts.current.addContact(FAMILY[0]));
  await act(() => alerts.current.sendTest());
  await waitFor(() => expect(sendMessage).toHaveBeenCalled());
  expect(sendMessage.mock.calls[0][0].content).toMatch('测试');
  await act(() => judgeMeasured({ type: 'done:heartRate', heartRate: 160 }));
  expect(alerts.current.log.map(({ source }) => source)).toEqual(['measure', 'test']);
});

test('what an older version kept on the phone moves to the account, and is there on the next phone', async () => {
  const alerts = await openAlerts();
  mockAccounts.clear();
  await personalKv.remove('vitalAlert.account.v1');
  await writePersonal('vitalAlert.contacts.v1', FAMILY);
  await writePersonal('vitalAlert.config.v1', { stress: { warnHigh: 70 } });
  const whole = { contacts: FAMILY, config: { stress: { warnHigh: 70 } } };
  await act(() => alerts.current.readAgain());
  expect(mockAccounts.get(mockUser.id)).toMatchObject(whole);

  await AsyncStorage.clear();
  await act(() => alerts.current.readAgain());
  expect(alerts.current).toMatchObject(whole);
});

test('a switch holds without a network, and reaches the account later, as does what an older version has changed', async () => {
  const alerts = await openAlerts();
  mockIsOffline = true;
  await act(() => alerts.current.setFamilyNotify(false));
  await act(() => alerts.current.updateMetric('heartRate', { warnHigh: 110 }));
  mockIsOffline = false;
  expect(alerts.current).toMatchObject({
    familyNotify: false,
    config: { heartRate: { warnHigh: 110, warnLow: 50 } },
  });
  await writePersonal('vitalAlert.config.v1', { ...alerts.current.config, stress: { warnHigh: 70 } });
  await act(() => alerts.current.readAgain());
  expect(mockAccounts.get(mockUser.id)).toMatchObject({
    familyNotify: false,
    config: { heartRate: { warnHigh: 110 }, stress: { warnHigh: 70 } },
  });
  expect(alerts.current.config.stress.warnHigh).toBe(70);
});

test('whoever has not agreed is not told, and nothing counts as delivered', async () => {
  const alerts = await openAlerts();
  await act(() => alerts.current.addContact({ userId: 'friend', nickname: '半夏' }));
  await act(() => judgeMeasured({ type: 'done:heartRate', heartRate: 160 }));
  expect(alerts.current.log[0].delivery).toEqual({ total: 0, sent: 0, failed: 0 });
  expect(alerts.current.isFamilyTold).toBe(false);
  expect(sendMessage).not.toHaveBeenCalled();
});

test('a single warning of a sync waits for the next, one that was measured does not', async () => {
  const alerts = await openAlerts();
  for (const value of [125, 80, 126]) {
    pass(45);
    await act(() => judgeSynced(heartRateNow(value)));
  }
  expect(alerts.current.log).toEqual([]);
  pass(45);
  await act(() => judgeSynced(heartRateNow(128)));
  expect(alerts.current.log).toHaveLength(1);

  pass(31);
  const measured = { type: 'done:heartRate', heartRate: 125, bloodOxygen: 91 } as const;
  // Two at once must not pass the cooldown together.
  await act(() => Promise.all([judgeMeasured(measured), judgeMeasured(measured)]));
  expect(alerts.current.log.map(({ metric }) => metric)).toEqual(['bloodOxygen', 'heartRate', 'heartRate']);
});

test('a message that waits on this phone has reached nobody until it goes out, once', async () => {
  const kept = 'zoderer.local.v1.dm.son';
  const alerts = await openAlerts();
  await act(() => alerts.current.addContact(FAMILY[0]));
  sendMessage.mockImplementation(async () => {
    const message = { id: 'kept', delivery: 'waiting' };
    await writePersonal(kept, [message]);
    return message as never;
  });
  const tell = async () => {
    pass(11);
    await act(() => judgeMeasured({ type: 'done:heartRate', heartRate: 160 }));
    await waitFor(() =>
      expect(alerts.current.log[0].delivery).toMatchObject({ total: 1, sent: 0, failed: 1 }),
    );
  };
  await tell();
  await personalKv.remove(kept);
  await act(() => alerts.current.settleDeliveries());
  expect(alerts.current.log[0].delivery).toEqual({ total: 1, sent: 1, failed: 0 });

  await tell();
  sendMessage.mockResolvedValue({ id: 'sent' } as never);
  await act(() => alerts.current.sendToFamily(alerts.current.log[0]));
  expect(alerts.current.log[0].delivery).toEqual({ total: 1, sent: 1, failed: 0 });
  expect(await personalKv.get(kept)).toBeNull();
});

test('an app that was closed while it told the family says who may not have heard', async () => {
  const alerts = await openAlerts();
  await act(() => alerts.current.addContact(FAMILY[0]));
  sendMessage.mockReturnValue(new Promise(() => {}));
  await act(() => judgeMeasured({ type: 'done:heartRate', heartRate: 160 }));
  await waitFor(() => expect(sendMessage).toHaveBeenCalled());
  expect(alerts.current.log[0].delivery).toEqual({ total: 1, sent: 0, failed: 0 });
  const owner = mockUser.id;
  await act(() => signIn(''));
  await act(() => signIn(owner));
  await waitFor(() => expect(alerts.current.log[0]?.delivery).toEqual({ total: 1, sent: 0, failed: 1 }));
});

test('the next user’s alerts do not go to the last user’s family', async () => {
  await writePersonal('vitalAlert.contacts.v1', FAMILY);
  await signIn('ben');
  const alerts = await openAlerts();
  await act(() => judgeMeasured({ type: 'done:heartRate', heartRate: 160 }));
  expect(alerts.current.log).toHaveLength(1);
  expect(alerts.current.contacts).toEqual([]);
  expect(sendMessage).not.toHaveBeenCalled();
});

test('an alert goes out in nobody’s name but its own, also when somebody else signs in meanwhile', async () => {
  const alerts = await openAlerts();
  for (const userId of ['son', 'mother'])
    await act(() => alerts.current.addContact({ userId, nickname: '' }));
  sendMessage.mockImplementation(async () => {
    mockUser.id = 'ben';
    return { id: 'sent' } as never;
  });
  await act(() => judgeMeasured({ type: 'done:heartRate', heartRate: 160 }));
  await waitFor(() => expect(alerts.current.log[0].delivery).toEqual({ total: 2, sent: 1, failed: 1 }));
  expect(sendMessage).toHaveBeenCalledTimes(1);
});

test('where the service knows nothing of alerts, the phone does', async () => {
  mockIsStrange = true;
  await signIn('eve');
  const alerts = await openAlerts();
  for (const userId of ['son', 'mother'])
    await act(() => alerts.current.addContact({ userId, nickname: '一禾' }));
  await act(() => alerts.current.removeContact('mother'));
  await act(() => alerts.current.setFamilyNotify(false));
  await act(() => signIn('ann'));
  await act(() => signIn('eve'));
  mockIsStrange = false;
  expect(alerts.current).toMatchObject({ contacts: FAMILY, familyNotify: false, enabled: true });
});
