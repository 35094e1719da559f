import { aiComposeText } from '@/core/requests/aiCompose';
import { kv } from '@/core/storage/kv';
import { isFit, unfitFor } from '@/core/unfit/unfitFor';
import { GLOSSARY_DETAIL_EN } from '@/i18n/glossary/detailsEn';
import { GLOSSARY_DETAIL_ZH } from '@/i18n/glossary/detailsZh';
import { findTerm, glossaryByCat } from '@/i18n/glossary/glossary';

import { glossaryDetail } from './glossaryDetails';

jest.mock('@/core/requests/aiCompose', () => ({ aiComposeText: jest.fn() }));
const compose = jest.mocked(aiComposeText);

const qi = findTerm('气')!;
const classic = findTerm('《素问》')!;
const keyOf = (lang: string, zh: string) => `@chenglan_glossary_detail_v2:${lang}:${zh}`;

beforeEach(() => compose.mockReset());

test('Chinese and English readers get the written texts without a request', async () => {
  await kv.set(keyOf('en-US', '气'), 'x'.repeat(100));
  expect(await glossaryDetail(qi, 'zh-TW')).toMatch(/^气（qì，Qi）/);
  expect(await glossaryDetail(qi, 'en-US')).toMatch(/^qì \(Qi\) /);
  expect(await glossaryDetail(classic)).toMatch(/^《素问》（Sùwèn）/);
  expect(compose).not.toHaveBeenCalled();
});

test('an explanation is composed once for a language and kept', async () => {
  const reply = 'Sùwèn : un des deux livres du Huángdì Nèijīng.';
  compose.mockResolvedValue(` ${reply}\n`);
  expect(await glossaryDetail(classic, 'fr-FR')).toBe(reply);
  expect(await glossaryDetail(classic, 'fr-FR')).toBe(reply);
  expect(compose).toHaveBeenCalledTimes(1);
  expect(compose.mock.calls[0][0]).toMatch(
    /^Explain the TCM \/ Chinese cultural term "Sùwèn" \(conventional reference name: Suwen\) thoroughly .* in Français \(French\)\.\n.*\nALWAYS write the term itself as the Hanyu Pinyin "Sùwèn" —/,
  );
});

test.each([
  ['a failed request', () => Promise.reject(new Error('offline'))],
  ['a reply that is too short', () => Promise.resolve('x'.repeat(40))],
])('%s ends in the English text and is tried again', async (_, reply) => {
  compose.mockImplementation(reply);
  await kv.set(keyOf('ja-JP', '气'), 'x'.repeat(40));
  expect(await glossaryDetail(qi, 'ja-JP')).toMatch(/^qì \(Qi\) /);
  expect(await glossaryDetail(classic, 'ja-JP')).toMatch(/^Sùwèn \(Suwen\), /);
  await glossaryDetail(classic, 'ja-JP');
  expect(compose).toHaveBeenCalledTimes(3);
});

test.each([
  ['怀孕', /孕/, /pregnan/i],
  ['服华法林', /抗凝/, /blood thinner|warfarin/],
  ['刚做过手术', /手术/, /operation|surgery/],
  ['肾病', /肾病|肾功能/, /kidney/],
  ['孩子', /孩子/, /child/i],
])(
  '%s: a herb that the app leaves out then is not praised without that warning',
  (told, chinese, english) => {
    const { foods } = unfitFor({ words: [told] });
    const silent = glossaryByCat('herb').filter(
      ({ zh }) =>
        !isFit(zh, foods) && !(chinese.test(GLOSSARY_DETAIL_ZH[zh]) && english.test(GLOSSARY_DETAIL_EN[zh])),
    );
    expect(silent).toEqual([]);
  },
);
