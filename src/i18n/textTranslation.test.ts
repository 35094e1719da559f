import { annotateTerms, detectLang, needsTranslation, translateTerm } from './textTranslation';

test.each([
  ['', 'other'],
  ['2026, 100%!', 'other'],
  ['안녕하세요', 'ko'],
  ['今日はとても良い天気です', 'ja'],
  ['hello мир', 'ru'],
  ['你好 hello', 'en'],
  ['你好世 Hello 中国人', 'zh'],
  ['今日は中国語学習時間', 'zh'],
  ['مرحبا', 'ar'],
  ['สวัสดี', 'other'],
])('%s is of the family %s', (text, family) => {
  expect(detectLang(text)).toBe(family);
});

test.each([
  ['你好', 'en-US', true],
  ['hello', 'en-US', false],
  ['bonjour', 'fr-FR', true],
  ['你好', 'zh-TW', false],
  ['สวัสดี', 'en-US', false],
])('%s needs translation for %s: %s', (text, tag, isNeeded) => {
  expect(needsTranslation(text, tag)).toBe(isNeeded);
});

test('terms of a message are written by their sound', () => {
  expect(annotateTerms('《灵枢》与灵枢论气', 'en-US')).toBe('Língshū与Língshū论qì');
  expect(annotateTerms('《灵枢》论气', 'zh-TW')).toBe('《灵枢》论气');
  expect(translateTerm('气', 'en-US')).toBe('qì');
  expect(translateTerm('设置', 'en-US')).toBeUndefined();
});
