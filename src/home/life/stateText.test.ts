import { loadLanguage } from '@/i18n/dictionaries/localeDicts';

import { localizeStateText, parseStateText } from './stateText';

const marked = (text: string) => `<${text}>`;

test.each([
  ['午时心经当令，心火偏旺。宜静心少言', ['午时', '心经', '心火偏旺', '宜静心少言']],
  ['😊 戌时心包经当令，心火偏旺。宜静心，📝 多喝温水', ['戌时', '心包经', '心火偏旺。宜静心', '多喝温水']],
  ['未时小肠经当令，平和。', ['未时', '小肠经', '平和', '']],
])('%s is taken apart', (text, [name, organ, state, advice]) => {
  expect(parseStateText(text)).toEqual({ name, organ, state, advice });
});

test('a sentence is said in the reader’s language, and one that is built otherwise stays', async () => {
  const text = '午时心经当令，心火偏旺。宜静心';
  expect(localizeStateText(text, 'en-US', marked)).toBe(
    'The <心经> is at its peak during <午时>. <心火偏旺> <宜静心>',
  );
  expect(localizeStateText(text, 'zh-CN', marked)).toBe(text);
  // A language that lacks most of it would have half a sentence: it gets a whole one in English.
  await loadLanguage('it-IT');
  expect(localizeStateText(text, 'it-IT', marked)).toMatch(
    /^The Heart meridian is at its peak during Wu hour/,
  );
  for (const other of [
    '',
    '今日平和',
    '心经当令，心火偏旺。宜静心',
    '午时心经当令，没有句号',
    '午时当令，平。',
  ]) {
    expect(localizeStateText(other, 'en-US', marked)).toBe(other);
  }
});
