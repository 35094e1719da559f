import { resolveSystemLanguage } from './languages';

test.each([
  ['ja-JP', 'ja-JP'],
  ['pt-BR', 'pt-PT'],
  ['en-GB', 'en-US'],
  ['nb-NO', 'no-NO'],
  ['nn', 'no-NO'],
  ['no-NO', 'no-NO'],
  ['', 'en-US'],
  ['zh-Hans-CN', 'zh-CN'],
  ['zh-Hant-HK', 'zh-TW'],
  ['zh_TW', 'zh-TW'],
  ['ZH-mo', 'zh-TW'],
])('a device in %s reads %s', (locale, tag) => {
  expect(resolveSystemLanguage(locale)).toBe(tag);
});
