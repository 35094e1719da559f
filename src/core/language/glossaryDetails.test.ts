import { aiComposeText } from '@/core/requests/aiCompose';
import { kv } from '@/core/storage/kv';
import { findTerm } from '@/i18n/glossary/glossary';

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
