import { innateBalanceText } from './heavens';

const warm = { yang: 5, yin: 3 };
const cold = { yang: 3, yin: 5 };

test.each([
  [warm, null, '调养宜敛阳养阴'],
  [warm, { yang: 60, yin: 40 }, '火上加火'],
  [warm, { yang: 36, yin: 62 }, '当前却偏阴'],
  [cold, null, '调养宜温阳'],
  [cold, { yang: 70, yin: 30 }, '当前却偏阳'],
  [{ yang: 4, yin: 4 }, { yang: 70, yin: 30 }, '大致相当'],
])('a chart of %j with a present state of %j: %s', (innate, current, advice) => {
  expect(innateBalanceText(innate, current)).toContain(advice);
});
