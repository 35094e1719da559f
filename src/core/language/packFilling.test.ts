import { aiComposeText } from '@/core/requests/aiCompose';

import { fillMissingLangPack, translateBatch } from './packFilling';
import { loadUserDict } from './userPacks';

jest.mock('@/core/requests/aiCompose', () => ({ aiComposeText: jest.fn() }));
const compose = jest.mocked(aiComposeText);

const SOURCES = ['甲', '乙', '丙', '丁', '戊'];

beforeEach(() => {
  compose.mockReset();
  compose.mockImplementation(async (prompt) =>
    JSON.stringify(
      (JSON.parse(prompt) as string[]).map((source) => (source === '乙' ? source : `${source}!`)),
    ),
  );
});

test('a batch that fails leaves its texts missing, the others are kept', async () => {
  compose.mockRejectedValueOnce(new Error('HTTP 500'));
  const onProgress = jest.fn();
  expect(await fillMissingLangPack('hu-HU', SOURCES, { batchSize: 2, onProgress })).toBe(3);
  expect(onProgress.mock.calls.map(([progress]) => progress)).toEqual([
    { done: 2, total: 5, added: 0 },
    { done: 4, total: 5, added: 2 },
    { done: 5, total: 5, added: 3 },
  ]);
  expect(await loadUserDict('hu-HU')).toEqual({ 丙: '丙!', 丁: '丁!', 戊: '戊!' });
});

test('a fill that is stopped keeps what it has, and what the AI left in Chinese stays missing', async () => {
  const stop = new AbortController();
  const options = { batchSize: 2, signal: stop.signal, onProgress: () => stop.abort() };
  expect(await fillMissingLangPack('cs-CZ', SOURCES, options)).toBe(1);
  expect(compose).toHaveBeenCalledTimes(1);
  expect(await loadUserDict('cs-CZ')).toEqual({ 甲: '甲!' });
});

test('the request shows by example how the language writes terms', async () => {
  const hintFor = async (sources: string[], tag: string) => {
    await translateBatch(sources, tag);
    return compose.mock.lastCall?.[1]?.systemHint;
  };
  expect(await hintFor(['气虚质说明', '设置'], 'hu-HU')).toContain('例如：气虚质=qì xū zhì。\n无法翻译时');
  expect(await hintFor(['设置'], 'hu-HU')).not.toContain('名词');
  expect(await hintFor(['设置'], 'ko-KR')).toContain(
    '转写示例（汉字读音的Korean文字拼写）：황디 네이징, 링수, 마이 징。',
  );
});
