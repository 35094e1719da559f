import { inReadingOrder, withMarksHeld, withNarrowSigns } from './readingOrder';

/** The marks as one sees them: ▸ begins a line from right to left, [ ] hold a run together. */
const marked = (text: string) =>
  inReadingOrder(text).replace(
    /[\u200F\u2066\u2069]/g,
    (mark) => ({ '\u200F': '▸', '\u2066': '[' })[mark] ?? ']',
  );

it.each([
  ['المرجع 60-100 bpm', '▸المرجع [60-100 bpm]'],
  ['منذ أمس -1 bpm · 50%', '▸منذ أمس [-1 bpm] · [50%]'],
  ['غائم 10°، الرطوبة 62%.', '▸غائم [10°]، الرطوبة [62%].'],
  ['صافٍ 12° 24 ديسمبر', '▸صافٍ [12°] [24] ديسمبر'],
  ['الجلد (°C)', '▸الجلد ([°C])'],
  ['الحد (<5.2 mmol/L)', '▸الحد ([<5.2 mmol/L])'],
  ['اتصل: +86 138****0001', '▸اتصل: [+86 138****0001]'],
  ['23:00–01:00: ساعة', '▸[23:00–01:00]: ساعة'],
  ['Hangzhou غائم', '▸[Hangzhou] غائم'],
  ['3، 5', '[3]، [5]'],
  ['مزامنة: 24\u200F/12\u200F/2026، 7:45 م', '▸مزامنة: [24/12/2026]، [7:45] م'],
  ['الوقت: At rest. Or at noon, 12:30. نمط A+ب', '▸الوقت: [At rest. Or at noon, 12:30]. نمط [A]+ب'],
  ['وقت الراحة', 'وقت الراحة'],
  ['Strengthen digestion: useful with نقص.', 'Strengthen digestion: useful with نقص.'],
])('%s', (text, expected) => expect(marked(text)).toBe(expected));

it('keeps the marks of French on the line of their word', () => {
  const held = withMarksHeld('Supprimer « Soir » ? Fait : 50 % ; 23:00');
  expect(held.replaceAll('\u202F', '_')).toBe('Supprimer «_Soir_»_? Fait_: 50_%_; 23:00');
});

it('writes signs between parts as narrow as the letters beside them', () => {
  expect(withNarrowSigns('Low ｜ 36.5℃ (℃)\n—— Li Bai')).toBe('Low | 36.5 °C (°C)\n— Li Bai');
  expect(withNarrowSigns('床前明月光 —— 李白')).toBe('床前明月光 —— 李白');
});
