import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { translate } from '@/i18n/translate';
import { deviceNameIn } from './deviceRecords';

test.each([
  ['Chrome 浏览器 3', 'fr-FR', 'Navigateur Chrome 3'],
  ['Chrome 浏览器', 'de-DE', 'Chrome-Browser'],
  ['Windows 电脑', 'th-TH', 'คอมพิวเตอร์ Windows'],
  ['智能体脂秤 · Volai FG2508WB', 'en-US', 'Smart Scale · Volai FG2508WB'],
  ['知夏的手机', 'en-US', '知夏的手机'],
])('%s in %s is %s', async (name, lang, shown) => {
  await loadLanguage(lang);
  expect(deviceNameIn((text) => translate(text, lang), name)).toBe(shown);
});
