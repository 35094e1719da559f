import { localizeStateText, parseStateText } from './stateText';

const marked = (text: string) => `<${text}>`;

test.each([
  ['午时心经当令，心火偏旺。宜静心少言', ['午时', '心经', '心火偏旺', '宜静心少言']],
  ['😊 戌时心包经当令，心火偏旺。宜静心，📝 多喝温水', ['戌时', '心包经', '心火偏旺。宜静心', '多喝温水']],
  ['未时小肠经当令，平和。', ['未时', '小肠经', '平和', '']],
])('%s is taken apart', (text, [name, organ, state, advice]) => {
  expect(parseStateText(text)).toEqual({ name, organ, state, advice });
});

test('a sentence is said in the reader’s language, and one that is built otherwise stays', () => {
  const text = '午时心经当令，心火偏旺。宜静心';
  expect(localizeStateText(text, 'en-US', marked)).toBe(
    'The <心经> is at its peak during <午时>. <心火偏旺> <宜静心>',
  );
  expect(localizeStateText(text, 'zh-CN', marked)).toBe(text);
  const inEnglish = (part: string) => (part === '心经' ? 'Heart meridian' : marked(part));
  expect(localizeStateText(text, 'it-IT', inEnglish)).toBe(
    'Il meridiano Heart è attivo durante <午时>. <心火偏旺> <宜静心>',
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
