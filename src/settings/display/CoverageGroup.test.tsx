import { render, screen, userEvent } from '@testing-library/react-native';

import { loadUserDict, saveUserDict } from '@/core/language/userPacks';
import { aiComposeText } from '@/core/requests/aiCompose';
import { queryClient } from '@/core/requests/queryClient';

import { CoverageGroup } from './CoverageGroup';

jest.mock('expo-router', () => ({ useIsFocused: () => true }));
jest.mock('@/core/requests/aiCompose', () => ({ aiComposeText: jest.fn() }));
jest.mock('@/core/preferences/SettingsProvider', () => {
  const { useSettings } = jest.requireActual('@/core/preferences/SettingsProvider');
  return { useSettings: () => ({ ...useSettings(), resolvedLanguage: 'hu-HU' }) };
});
// 心 is a term, which shows by its sound.
jest.mock('@/i18n/dictionaries/enUS', () => ({
  EN_DICT: {
    ...Object.fromEntries(Array.from({ length: 248 }, (_, index) => [`文${index}`, `text ${index}`])),
    心: 'Heart',
    '{n} min': '{n} min',
  },
}));
// One that reads as the English does is a text; an empty one is none.
jest.mock('@/i18n/dictionaries/huHU', () => ({ HU_DICT: { 文0: 'text 0', 文1: '', 别的: 'más' } }));

/** What the service is asked for, and what it says. */
const asked: string[][] = [];
const answer = (translate: (source: string) => string, later?: Promise<void>) =>
  jest.mocked(aiComposeText).mockImplementation(async (prompt) => {
    const sources = JSON.parse(prompt) as string[];
    if (asked.push(sources) === 2) await later;
    return JSON.stringify(sources.map(translate));
  });

beforeEach(() => void asked.splice(0));
// What it keeps for a while would keep the test running.
afterEach(() => queryClient.clear());

test('a fill takes the first missing texts; what came back unchanged has its next turn after the others', async () => {
  await saveUserDict('hu-HU', { 文2: 'szöveg' });
  let goOn = () => {};
  const later = new Promise<void>((resolve) => (goOn = resolve));
  answer((source) => (source === '文1' ? source : source.replace('文', 'szöveg ')), later);
  await render(<CoverageGroup />);
  await screen.findByText('当前语言已覆盖 2%，剩余 246 条待翻译');

  const user = userEvent.setup();
  await user.press(screen.getByText('一键补全翻译（本次 200 条）'));
  // A second tap starts no second fill.
  await user.press(await screen.findByText('正在补全… 40/200'));
  goOn();
  await screen.findByText('当前语言已覆盖 81%，剩余 47 条待翻译');
  expect([asked.length, asked[0].slice(0, 2)]).toEqual([5, ['文1', '文3']]);

  await user.press(screen.getByText('一键补全翻译（本次 47 条）'));
  await screen.findByText('当前语言已覆盖 99%，剩余 1 条待翻译');
  expect([asked[5][0], asked[6].at(-1)]).toEqual(['文202', '文1']);
  expect(await loadUserDict('hu-HU')).toMatchObject({ 文2: 'szöveg', 文247: 'szöveg 247' });
});

test('a fill that brought nothing says so, and one that failed says that', async () => {
  await saveUserDict('hu-HU', {});
  await render(<CoverageGroup />);
  const user = userEvent.setup();
  answer((source) => source);
  await user.press(await screen.findByText('一键补全翻译（本次 200 条）'));
  await screen.findByText('这次没有得到新的译文，其余文字仍以英文显示');

  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(aiComposeText).mockRejectedValue(new Error('HTTP 500'));
  await user.press(screen.getByText('一键补全翻译（本次 200 条）'));
  await screen.findByText('操作失败，请重试');
});
