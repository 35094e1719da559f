import { render, screen, userEvent } from '@testing-library/react-native';

import { fillMissingLangPack } from '@/core/language/packFilling';
import { loadUserDict, saveUserDict } from '@/core/language/userPacks';
import { queryClient } from '@/core/requests/queryClient';

import { CoverageGroup } from './CoverageGroup';

jest.mock('expo-router', () => ({ useIsFocused: () => true }));
jest.mock('@/core/language/packFilling');
jest.mock('@/core/preferences/SettingsProvider', () => {
  const { useSettings } = jest.requireActual('@/core/preferences/SettingsProvider');
  return { useSettings: () => ({ ...useSettings(), resolvedLanguage: 'hu-HU' }) };
});
jest.mock('@/i18n/dictionaries/enUS', () => ({
  EN_DICT: Object.fromEntries(Array.from({ length: 250 }, (_, index) => [`文${index}`, `text ${index}`])),
}));
// An empty text is none; one that reads as the English does is one.
jest.mock('@/i18n/dictionaries/huHU', () => ({ HU_DICT: { 文0: 'text 0', 文1: '', 别的: 'más' } }));

// What it keeps for a while would keep the test running.
afterAll(() => queryClient.clear());

test('a fill takes the first missing texts, one at a time, and the count follows it', async () => {
  await saveUserDict('hu-HU', { 文2: 'szöveg' });
  let finish = () => {};
  jest.mocked(fillMissingLangPack).mockImplementation(async (tag, sources, options) => {
    options?.onProgress?.({ done: 40, total: sources.length, added: 40 });
    await new Promise<void>((resolve) => (finish = resolve));
    const added = Object.fromEntries(sources.map((source) => [source, `${source}!`]));
    await saveUserDict(tag, { ...(await loadUserDict(tag)), ...added });
    return sources.length;
  });

  await render(<CoverageGroup />);
  await screen.findByText('当前语言已覆盖 1%，剩余 248 条待翻译');
  const user = userEvent.setup();
  await user.press(screen.getByText('一键补全翻译（本次 200 条）'));
  await user.press(await screen.findByText('正在补全… 40/200'));
  finish();

  await screen.findByText('当前语言已覆盖 81%，剩余 48 条待翻译');
  expect(screen.getByText('一键补全翻译（本次 48 条）')).toBeOnTheScreen();
  expect(fillMissingLangPack).toHaveBeenCalledTimes(1);
  const [, sources] = jest.mocked(fillMissingLangPack).mock.lastCall!;
  expect([sources[0], sources[1], sources.length]).toEqual(['文1', '文3', 200]);
});
