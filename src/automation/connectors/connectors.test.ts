/*
 * Tests the connectors from granting to the user's answer, with the server, the alerts, the notice
 * permission and the opening of addresses replaced by mocks. Storage goes through the real
 * modules, handed to a new person before each test, so that grants and traces of one test do not
 * count in the next. The tests cover the server's say over grants, the takeover of an older stored
 * copy, the outcomes of a run, a failure on the device, and the question asked on coming back.
 */
import { Linking } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { callServer } from '@/core/requests/callServer';
import { handPersonalKvTo, personalKv } from '@/core/storage/personalKv';

import {
  actionAllowed,
  authorizeConnectorOnServer,
  fetchAuthMapFromServer,
  isAuthorized,
  loadAuthMap,
  setConnectorAuth,
  toggleConnectorScope,
} from './connectorAuth';
import { CONNECTORS } from './connectorCatalogue';
import { markReturnsOnForeground } from './askedReturns';
import { confirmOrder, listTraces, pendingReturnCount } from './connectorTraces';
import { executeAction, runAuto } from './runConnector';

// Permission is refused throughout, so remindTonight throws before it sets a reminder; the test of
// a failed step depends on this.
jest.mock('@/core/notices/systemNotices', () => ({ askPermission: async () => ({ granted: false }) }));
// Only callServer is replaced; the module's other exports stay real for the code that imports
// them.
jest.mock('@/core/requests/callServer', () => ({
  ...jest.requireActual('@/core/requests/callServer'),
  callServer: jest.fn(async () => ({})),
}));
const server = jest.mocked(callServer);
jest.mock('@/core/dialogs/showAlert', () => ({ showAlert: jest.fn() }));
const asked = jest.mocked(showAlert);

let person = 0;
// mockReset also drops answers queued with the Once variants, so a leftover from one test cannot
// answer a call in the next.
beforeEach(async () => {
  await handPersonalKvTo(`person ${(person += 1)}`);
  server.mockReset().mockResolvedValue({});
});
afterEach(() => jest.restoreAllMocks());

/** Which addresses the device opens. */
function openOnly(opens: (url: string) => boolean) {
  // Both calls follow the same rule, so the result does not depend on whether the code asks first
  // or simply tries to open the address.
  jest.spyOn(Linking, 'canOpenURL').mockImplementation(async (url) => opens(url));
  jest.spyOn(Linking, 'openURL').mockImplementation(async (url) => {
    if (!opens(url)) throw new Error('Nothing opens this.');
  });
}

// Scopes and connectors that the catalogue does not know are dropped, here 'gone' and 'unknown'.
// That leaves jd authorized with no scope at all, so its search is refused; it must not fall back
// to all scopes.
test('the server decides what is allowed; the device keeps its word, also that nothing is', async () => {
  const authorizations = [
    { connectorKey: 'taobao', scopes: ['order', 'gone'], authorizedAt: '2026-01-02T00:00:00Z' },
    { connectorKey: 'jd', scopes: ['gone'] },
    { connectorKey: 'unknown', scopes: [] },
  ];
  server.mockResolvedValue({ authorizations });
  const map = await fetchAuthMapFromServer('token');
  expect(Object.keys(map!)).toEqual(CONNECTORS.map(({ key }) => key));
  expect(map!.taobao).toEqual({ authorized: true, scopes: ['order'], at: Date.UTC(2026, 0, 2) });
  const stored = await loadAuthMap();
  expect(stored).toEqual(map);
  expect([isAuthorized(stored, 'jd'), actionAllowed(stored, 'jd', 'search')]).toEqual([true, false]);

  // The first answer accepts the grant and the second fails what is called next, so the error has
  // to say that the grant was submitted. Neither this nor the empty token may change the stored
  // map.
  server.mockResolvedValueOnce({}).mockRejectedValueOnce(new Error('offline'));
  await expect(authorizeConnectorOnServer('token', 'pdd', ['search'])).rejects.toThrow('授权已提交');
  await expect(authorizeConnectorOnServer('', 'pdd', ['search'])).rejects.toThrow('未登录');
  expect(await loadAuthMap()).toEqual(map);
});

// The older copy holds only yes or no for a connector, and a yes becomes all of its scopes. The
// three changes start together; if they each read the map before another had written it, the last
// write would undo the others. Toggling a scope of jd does not authorize it.
test('an older copy is taken over, and changes made at once all count', async () => {
  await personalKv.set('connectors.auth.v1', JSON.stringify({ 'qq-music': true, jd: false }));
  expect((await loadAuthMap())['qq-music'].scopes).toEqual(['playlist', 'search-play', 'play-return']);
  expect(await personalKv.get('connectors.auth.v2')).toContain('playlist');
  await Promise.all([
    toggleConnectorScope('qq-music', 'playlist'),
    toggleConnectorScope('jd', 'search'),
    setConnectorAuth('calendar', true),
  ]);
  const map = await loadAuthMap();
  expect(map['qq-music'].scopes).toEqual(['search-play', 'play-return']);
  expect([map.jd.authorized, map.calendar.authorized]).toEqual([false, true]);
});

test('a run opens the app, else its page, and tells when neither opened', async () => {
  const authMap = await setConnectorAuth('taobao', true);
  const order = (keyword?: string) =>
    executeAction({ connectorKey: 'taobao', actionKey: 'order', keyword, source: 'test', authMap });

  openOnly(() => true);
  expect(await order(' 山药 ')).toMatchObject({ ok: true, trace: { status: 'launched', keyword: '山药' } });
  // The app's own scheme is refused now, so the run falls through to the page. With no keyword
  // given, the default 食材 is used.
  openOnly((url) => url.startsWith('https:'));
  expect(await order()).toMatchObject({ ok: true, trace: { status: 'web', keyword: '食材' } });
  expect(server.mock.lastCall).toMatchObject([
    'connectors/executions',
    { body: { appKey: 'taobao', url: expect.stringMatching(/^https:/) }, isAnonymous: true },
  ]);
  openOnly(() => false);
  expect(await order()).toMatchObject({ ok: false, trace: { status: 'no-app' } });

  const refused = { connectorKey: 'jd', actionKey: 'order', source: 'test', authMap };
  expect(await executeAction(refused)).toMatchObject({ reason: 'denied', trace: { status: 'denied' } });
  expect(await executeAction({ ...refused, actionKey: 'none' })).toEqual({ ok: false, reason: 'unknown' });
  // Three calls for the launched, the web and the no-app run. The denied and the unknown run are
  // not sent to the server.
  expect(server).toHaveBeenCalledTimes(3);

  // The unknown action left no trace, hence four. Runs within one millisecond still keep their
  // order, because addTrace puts the new trace in front and the sort is stable.
  expect((await listTraces()).map(({ status }) => status)).toEqual(['denied', 'no-app', 'web', 'launched']);
  expect(await pendingReturnCount()).toBe(2);
  // The third newest is the run that opened the page. Confirming it leaves only the launched one
  // pending.
  const [, , { id }] = await listTraces();
  expect(await confirmOrder(id)).toMatchObject({ status: 'done', returned: { summary: expect.any(String) } });
  expect(await pendingReturnCount()).toBe(1);
});

test('a step that failed on the device is a failed step, with its reason', async () => {
  const authMap = await setConnectorAuth('calendar', true);
  const reminder = { connectorKey: 'calendar', actionKey: 'reminder', keyword: '喝水', source: 'test' };
  const failed = { status: 'failed', localNote: expect.stringContaining('通知没有打开'), returned: null };
  expect(await executeAction({ ...reminder, authMap })).toMatchObject({ ok: false, trace: failed });
  expect(await listTraces()).toMatchObject([failed]);
});

test('whoever comes back from a music app is asked once whether they listened', async () => {
  openOnly(() => true);
  const request = { group: 'music', actionKey: 'play', source: 'test' };
  expect(await runAuto({ ...request, authMap: await loadAuthMap() })).toEqual({
    ok: false,
    reason: 'denied',
  });
  // qq-music is granted first, yet netease-music runs: the catalogue's order decides, not the
  // order of granting.
  await setConnectorAuth('qq-music', true);
  const authMap = await setConnectorAuth('netease-music', true);
  const { connectorKey, trace } = await runAuto({ ...request, authMap });
  expect(connectorKey).toBe('netease-music');

  expect(trace).toMatchObject({ status: 'launched', returned: null });
  // Coming back at once asks nothing. The clock is then moved 3000 ms past the trace, and the
  // mocked alert presses its last button, which stands for yes.
  expect(await markReturnsOnForeground()).toEqual([]);
  jest.spyOn(Date, 'now').mockReturnValue(trace!.at + 3000);
  asked.mockImplementation((_title, _text, buttons) => buttons?.at(-1)?.onPress?.());
  const summary = expect.stringContaining('听过');
  expect(await markReturnsOnForeground()).toMatchObject([{ id: trace!.id, returned: { summary } }]);
  expect(await markReturnsOnForeground()).toEqual([]);
  expect(asked).toHaveBeenCalledTimes(1);
});
