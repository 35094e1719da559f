import { ceilingIn, cleanNum, gramsFor, NUTRIENTS, percentOf, type NutrientKey } from './calories';
import { intakeIn } from './recognizeFood';

test('the ceiling makes the nutrients', () => {
  const keys = Object.keys(NUTRIENTS) as NutrientKey[];
  expect(keys.map((key) => gramsFor(key, 2000))).toEqual([100, 67, 250]);
  expect([percentOf(2500, 2000), percentOf(10, 0), percentOf(1, 0.0001)]).toEqual([125, 0, 999]);
});

test.each([
  ['500', 800],
  ['7000', 6000],
  ['900.4', 900],
  ['', null],
  ['.', null],
])('a ceiling typed as "%s"', (text, expected) => expect(ceilingIn(text)).toBe(expected));

test.each([
  ['12.5.', '12.5'],
  ['1234567', '123456'],
  ['1a2', '12'],
])('"%s" becomes a number', (text, expected) => expect(cleanNum(text)).toBe(expected));

test('what a photo shows has to be checked when it is not certain', () => {
  const sure = { name: '米饭', confidence: 0.9 };
  expect(intakeIn({ items: [sure], totalKcal: 230, note: '一碗' })).toMatchObject({
    name: '米饭',
    kcal: '230',
    fat: '0',
    note: '已识别 1 项：米饭\n份量假设：一碗',
  });
  expect(intakeIn({ items: [sure, { name: '汤' }] }).note).toMatch(/把握度偏低/);
});
