import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { callServer } from '@/core/requests/callServer';
import { kv } from '@/core/storage/kv';
import * as tables from '@/i18n/dictionaries/localeDicts';

import { usePrefs } from './prefsStore';
import { SettingsProvider, useSettings } from './SettingsProvider';
import { fontScaleOf, PREF_DEFAULTS } from './userPrefs';
import { useWuxingTheme, WuxingThemeProvider } from './WuxingThemeProvider';

const PREFS_KEY = '@chenglan_user_prefs';
const FORM_KEY = `${PREFS_KEY}.form`;
const OLDER_SKIN_KEY = '@chenglan/wuxing-skin/v1';

let mockToken: string | undefined;
jest.mock('@/core/session/AuthProvider', () => ({
  useAuth: () => ({ session: mockToken && { access_token: mockToken } }),
}));
jest.mock('@/core/requests/callServer');
const server = jest.mocked(callServer);

const Providers = ({ children }: { children: ReactNode }) => (
  <SettingsProvider>
    <WuxingThemeProvider>{children}</WuxingThemeProvider>
  </SettingsProvider>
);

const stored = async (key: string) => JSON.parse((await kv.get(key)) ?? 'null');

/** A start of the app on a device that holds this record. */
async function start(local?: object) {
  if (local) await kv.set(PREFS_KEY, JSON.stringify(local));
  usePrefs.setState({ prefs: PREF_DEFAULTS, loaded: false });
  const hook = await renderHook(() => ({ ...useSettings(), skinKey: useWuxingTheme().key }), {
    wrapper: Providers,
  });
  await waitFor(() => expect(hook.result.current?.loaded).toBe(true));
  return { now: hook.result, end: hook.unmount };
}

beforeEach(async () => {
  mockToken = undefined;
  server.mockReset().mockResolvedValue({});
  await Promise.all([PREFS_KEY, FORM_KEY, OLDER_SKIN_KEY].map(kv.remove));
});

test('a change on the device keeps what this build does not know, and alone goes to the server', async () => {
  mockToken = 'token';
  server.mockRejectedValueOnce(new Error('offline'));
  const { now } = await start({ theme: 'dark', fromTheFuture: 1 });
  await act(async () => {
    now.current.updatePref('fontSize', 'large');
    now.current.updatePref('calendar', 'ganzhi');
  });
  expect(now.current).toMatchObject({ isDark: true, fontScale: 1.15 });
  const record = { theme: 'dark', fromTheFuture: 1, fontSize: 'large', calendar: 'ganzhi' };
  expect(await stored(PREFS_KEY)).toMatchObject(record);
  expect(server).toHaveBeenLastCalledWith('/settings/preferences', {
    method: 'PUT',
    body: { calendar: 'ganzhi' },
    session: 'token',
  });
});

test('the server copy replaces the record, but not what was changed while it was on its way', async () => {
  mockToken = 'token';
  let answer = (_copy: object) => {};
  server.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const { now } = await start({ theme: 'dark', aiAddress: '老王', calendar: 'ganzhi' });

  await act(async () => now.current.updatePref('theme', 'light'));
  await act(async () => answer({ theme: 'purple', fontSize: 'xlarge', aiStyle: null }));

  const expected = { theme: 'light', fontSize: 'xlarge' };
  expect(now.current.prefs).toEqual({ ...PREF_DEFAULTS, ...expected });
  expect(await stored(PREFS_KEY)).toEqual({ ...expected, aiStyle: null });
});

test('a language that nobody chose for the account stays on its device', async () => {
  mockToken = 'token';
  const sent = () => server.mock.calls.flatMap(([, options]) => (options as { body?: object }).body ?? []);
  server.mockResolvedValue({ theme: 'dark' });
  const { now } = await start({ language: 'en-US' });
  await waitFor(() => expect(now.current.prefs).toMatchObject({ theme: 'dark', language: 'en-US' }));
  expect(sent()).toEqual([]);
});

test('a phone lent to a child leaves its owner’s others as they are; a child’s new phone is one, too', async () => {
  mockToken = 'token';
  server.mockResolvedValue({ appMode: 'child', theme: 'dark' });
  const forms = [];
  for (const form of [undefined, { appMode: 'standard', elderMode: false }]) {
    if (form) await kv.set(FORM_KEY, JSON.stringify(form));
    const { now, end } = await start();
    await waitFor(() => expect(now.current.prefs.theme).toBe('dark'));
    forms.push(now.current.appMode);
    await end();
  }
  expect(forms).toEqual(['child', 'standard']);
});

test('damaged fields read as absent, and the sound ones beside them hold', async () => {
  const { now } = await start({ language: { tag: 'en-US' }, fontSize: 3, aiAddress: null, theme: 'dark' });
  expect(now.current).toMatchObject({ resolvedLanguage: 'zh-CN', fontScale: 1, isDark: true });
  expect(now.current.prefs.aiAddress).toBe('');
});

test('app modes carry their companions, and leaving child mode does not turn recommendations back on', async () => {
  const { now } = await start();
  await act(async () => now.current.setAppMode('child'));
  expect(now.current).toMatchObject({ isChild: true, isSimpleMode: true, fontScale: 1.2 });
  await act(async () => now.current.setAppMode('standard'));
  expect(now.current.prefs).toMatchObject({ personalizedRecommend: false, productRecommend: false });
  await act(async () => now.current.updatePref('elderMode', true));
  expect(now.current).toMatchObject({ isElder: false, fontScale: 1.3 });
  expect(fontScaleOf({ ...now.current.prefs, appMode: 'elder' })).toBe(1.5);
});

test('the skin of an older build is adopted; a skin changed on another device is not reverted by it', async () => {
  await kv.set(OLDER_SKIN_KEY, 'water');
  const first = await start({ theme: 'dark' });
  await waitFor(() => expect(first.now.current.skinKey).toBe('water'));
  await first.end();

  mockToken = 'token';
  server.mockResolvedValue({ skin: 'brand' });
  const second = await start();
  await waitFor(() => expect(second.now.current.skinKey).toBe('brand'));
  expect(await kv.get(OLDER_SKIN_KEY)).toBe('brand');
});

test('the former words stay while the tables of a new language are out of reach, and give way once they come', async () => {
  const { now } = await start({ language: 'en-US' });
  await waitFor(() => expect(now.current.t('更多')).toBe('More'));
  const load = jest.spyOn(tables, 'loadLanguage').mockResolvedValue(false);
  jest.useFakeTimers();
  await act(async () => now.current.updatePref('language', 'de-DE'));
  expect([now.current.resolvedLanguage, now.current.t('更多')]).toEqual(['en-US', 'More']);
  load.mockRestore();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  jest.useRealTimers();
  await waitFor(() =>
    expect([now.current.resolvedLanguage, now.current.t('更多')]).toEqual(['de-DE', 'Mehr']),
  );
});
