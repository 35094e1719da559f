import { aiComposeText } from '@/core/requests/aiCompose';

import { fillMissingLangPack, translateBatch } from './packFilling';
import { loadUserDict } from './userPacks';

jest.mock('@/core/requests/aiCompose', () => ({ aiComposeText: jest.fn() }));
const compose = jest.mocked(aiComposeText);

const WORDS: Record<string, string> = {
  甲: 'Egy',
  乙: '乙',
  '剩余 {n} 天': 'Még néhány nap',
  '数据来源：': 'Forrás:',
  戊: 'Öt',
};
const SOURCES = Object.keys(WORDS);

beforeEach(() => {
  compose.mockReset();
  compose.mockImplementation(async (prompt) =>
    JSON.stringify((JSON.parse(prompt) as string[]).map((source) => WORDS[source])),
  );
});

test('what stayed Chinese or lost a value stays missing, and a text keeps the blank behind it', async () => {
  const onProgress = jest.fn();
  expect(await fillMissingLangPack('hu-HU', SOURCES, { batchSize: 4, onProgress })).toBe(3);
  expect(onProgress.mock.calls.map(([progress]) => progress)).toEqual([
    { done: 4, total: 5, added: 2 },
    { done: 5, total: 5, added: 3 },
  ]);
  expect(await loadUserDict('hu-HU')).toEqual({ 甲: 'Egy', '数据来源：': 'Forrás: ', 戊: 'Öt' });
});

test('a batch that fails is left out; a fill that is stopped keeps what it has', async () => {
  const stop = new AbortController();
  compose.mockRejectedValueOnce(new Error('HTTP 500'));
  const onProgress = ({ done }: { done: number }) => done === 4 && stop.abort();
  expect(await fillMissingLangPack('cs-CZ', SOURCES, { batchSize: 2, signal: stop.signal, onProgress })).toBe(
    1,
  );
  expect(await loadUserDict('cs-CZ')).toEqual({ '数据来源：': 'Forrás: ' });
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
