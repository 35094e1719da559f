import { aiComposeText } from '@/core/requests/aiCompose';
import { kv } from '@/core/storage/kv';
import { SUPPORTED_LANGUAGES } from '@/i18n/languages';

import { corpusCapacity } from './corpus';
import { mindfulI18nLines } from './linesByLanguage';
import { cachedMindful } from './mindfulFromAI';
import {
  chooseFamily,
  familyWeights,
  hash,
  initialMindful,
  isMindfulLineValid,
  mindfulFromPool,
  sanitizeMindfulLine,
} from './mindfulLines';
import { nextMindful } from './nextMindful';

jest.mock('@/core/requests/aiCompose', () => ({ aiComposeText: jest.fn() }));
const writes = jest.mocked(aiComposeText);

beforeEach(() => writes.mockReset().mockRejectedValue(new Error('offline')));

test('the seed hash is 32-bit FNV-1a without its sign', () => {
  expect([hash(''), hash('a'), hash('abc')]).toEqual([2166136261, 468965076, 440920331]);
});

test('the moment decides how likely a family is, and the seed which one it is', () => {
  expect(familyWeights({ hour: 14 })).toEqual([100, 300, 100, 300, 100, 100, 200]);
  expect(familyWeights({ hour: 2, lifeIndex: 50, emotion: '累' })).toEqual([
    400, 400, 800, 20, 600, 300, 100,
  ]);
  expect(familyWeights({ hour: 12, emotion: '不太好', solarTerm: '冬至' })).toEqual([
    200, 300, 100, 300, 400, 200, 400,
  ]);
  const chosen = [1, 101, 1199, 1200].map((seed) => chooseFamily({ hour: 14 }, seed).key);
  expect(chosen).toEqual(['quiet', 'slow', 'clear', 'quiet']);
});

test('the first pair is the same at every moment, and fits', () => {
  const first = ['歇一歇', '学远山静一会儿 自会安稳'];
  expect(initialMindful({ hour: 3 }, 1)).toEqual(first);
  expect(initialMindful({ hour: 15, lifeIndex: 90, lang: 'zh-TW' }, 1)).toEqual(first);
  expect(initialMindful({ lang: 'en-US' }, 1)).toEqual(mindfulI18nLines('en-US')[1]);
});

test('every pair that can come out of the corpus or of a language is shown whole', () => {
  expect(corpusCapacity()).toBe(77080);
  const pairs = Array.from({ length: 4000 }, (_, seed) => mindfulFromPool({ hour: seed % 24 }, seed));
  expect(pairs.filter((pair) => !isMindfulLineValid(pair))).toEqual([]);
  const cut = SUPPORTED_LANGUAGES.slice(1).filter(({ tag }) =>
    mindfulI18nLines(tag).some((pair) => !isMindfulLineValid(pair, tag)),
  );
  expect(cut).toEqual([]);
});

test('only letters within the limit are left of a pair, and a missing text is filled in', () => {
  expect(sanitizeMindfulLine(['**静。**', '一二三四五，六七八九十🌿一二三四五六七'])).toEqual([
    '静',
    '一二三四五六七八九十一二三四五',
  ]);
  expect(sanitizeMindfulLine(['Be still.', 'Breathe in and breathe out now'], 'en-US')).toEqual([
    'Be still',
    'Breathe in and breathe o',
  ]);
  expect(sanitizeMindfulLine(['', null])).toEqual(['心静则安', '缓缓呼吸与当下同在']);
});

test('the AI writes every third pair in Chinese and is always asked in other languages', async () => {
  writes.mockResolvedValue('守一\n\n 让气息慢慢沉下来。\n第三行');
  const seeds = [0, 1, 2, 3, 4, 5, 6, 7];
  const chinese = await Promise.all(
    seeds.map((seed) => nextMindful({ hour: 9, constitution: '平和质' }, seed)),
  );
  expect(seeds.filter((seed) => chinese[seed][0] === '守一')).toEqual([1, 4, 7]);
  expect(chinese[1]).toEqual(['守一', '让气息慢慢沉下来']);
  expect(writes.mock.calls[0][0]).toBe(
    '我的体质：平和质；当前时辰：巳时\n请据此写一条此刻最适合我的正念引导语，只给两行纯文字。',
  );

  // One line is no pair.
  writes.mockClear().mockResolvedValue('One breath');
  const english = await Promise.all(seeds.map((seed) => nextMindful({ hour: 9, lang: 'en-US' }, seed)));
  expect(writes).toHaveBeenCalledTimes(seeds.length);
  expect(mindfulI18nLines('en-US')).toEqual(expect.arrayContaining(english));
});

test('the last eight pairs that the AI wrote are kept, also when they come at once', async () => {
  expect(await cachedMindful('de-DE')).toBeUndefined();
  for (let i = 1; i <= 9; i++) writes.mockResolvedValueOnce(`Ruhe ${i}\nAtme langsam`);
  await Promise.all(Array.from({ length: 9 }, () => nextMindful({ lang: 'de-DE' }, 0)));
  expect(await cachedMindful('de-DE')).toEqual([expect.stringMatching(/^Ruhe [2-9]$/), 'Atme langsam']);
  expect(JSON.parse((await kv.get('mindful.ai.v1.de-DE'))!)).toHaveLength(8);
});
