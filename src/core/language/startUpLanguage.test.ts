const mockLocales = jest.fn();
jest.mock('expo-localization', () => ({ getLocales: () => mockLocales() }));

/** A fresh run of the app on a Japanese device. */
async function start(storedPrefs: string | null) {
  jest.resetModules();
  mockLocales.mockReturnValue([{ languageTag: 'ja-JP' }]);
  const { kv } = await import('@/core/storage/kv');
  if (storedPrefs === null) await kv.remove('@chenglan_user_prefs');
  else await kv.set('@chenglan_user_prefs', storedPrefs);
  return { ...(await import('@/i18n/runtimeLanguage')), ...(await import('./startUpLanguage')) };
}

test.each([
  [null, 'ja-JP'],
  ['{"language":"system"}', 'ja-JP'],
  ['{"language":', 'ja-JP'],
  ['{"language":"de-DE"}', 'de-DE'],
])('with %s stored, a run starts in %s', async (prefs, tag) => {
  const { getRuntimeLanguage, initRuntimeLanguage } = await start(prefs);
  expect(getRuntimeLanguage()).toBe('zh-CN');
  await initRuntimeLanguage();
  expect(getRuntimeLanguage()).toBe(tag);
});

test('the device does not overrule a language that was set, a stored choice does', async () => {
  for (const [prefs, tag] of [
    [null, 'zh-CN'],
    ['{"language":"de-DE"}', 'de-DE'],
  ] as const) {
    const { getRuntimeLanguage, initRuntimeLanguage, setRuntimeLanguage } = await start(prefs);
    const read = initRuntimeLanguage();
    setRuntimeLanguage('zh-CN');
    setRuntimeLanguage('system');
    await read;
    expect(getRuntimeLanguage()).toBe(tag);
  }
});

test('a device that cannot name its locales reads Chinese', async () => {
  const { getRuntimeLanguage, initRuntimeLanguage } = await start(null);
  mockLocales.mockImplementation(() => {
    throw new Error('no locales');
  });
  await initRuntimeLanguage();
  expect(getRuntimeLanguage()).toBe('zh-CN');
});
