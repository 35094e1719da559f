import { EN_DICT } from '@/i18n/dictionaries/enUS';

import { xiYongBasis, xiYongPattern, xiYongWangShuai } from './xiYong';

const t = (text: string) => EN_DICT[text] ?? text;
const asWritten = (text: string) => text;
const THIRD_SOURCE = '《穷通宝鉴》四时五行宜忌（《子平真诠评注》节录）';

test.each([
  ['en-US', { geJu: '正官格', method: '扶抑' }, 'Authority Pattern · Balance Strength: favorable ; avoid'],
  ['en-US', {}, 'favorable ; avoid'],
  ['en-US', { geJu: '从财格', xiYongShen: ['水', '土'] }, 'Cong Cai Ge · : favorable Water, Earth; avoid'],
  ['xx-XX', { geJu: '无名格', strength: '极旺' }, 'Very Strong · : favorable ; avoid'],
])('in %s the pattern %o reads %s', (lang, parts, line) =>
  expect(xiYongPattern(lang, parts, t, '正官格，日主偏弱')).toBe(line),
);

test('the basis closes the gap of an unknown term and names the books', () => {
  const basis = (parts: object, sources: string[]) => xiYongBasis('en-US', parts, sources, t, '日主');
  expect(basis({ geJu: '七杀格', strength: '极弱' }, [])).toBe(
    'Determined by Challenger Pattern / Very Weak; sources:',
  );
  expect(basis({ method: '扶抑', strength: '极弱' }, [THIRD_SOURCE, '别的书'])).toBe(
    'Determined by / Balance Strength / Very Weak; sources: Qiongtong Baojian',
  );
});

test('who reads Chinese reads what the server wrote', () => {
  expect(xiYongPattern('zh-TW', {}, asWritten, '正官格')).toBe('正官格');
  expect(xiYongBasis('zh-CN', {}, ['甲', '乙'], asWritten, '缘由')).toBe('缘由\n甲 · 乙');
  expect(xiYongBasis('zh-CN', {}, [], asWritten, '缘由')).toBe('缘由');
  expect([xiYongWangShuai('fr-FR', '身弱', t), xiYongWangShuai('fr-FR', '中和', t)]).toEqual([
    'Weak',
    'mild',
  ]);
});
