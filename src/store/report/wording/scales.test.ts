import { BANDS_RISK3, BANDS_RISK4 } from '../content/palette';
import { riskMark } from './scales';

test('a risk is marked in the middle of its own band, however wide the others are', () => {
  expect(riskMark('中风险', BANDS_RISK3)).toEqual({ color: BANDS_RISK3[1].color, middle: 0.375 });
  expect(riskMark('高风险', BANDS_RISK4)).toEqual({ color: BANDS_RISK4[2].color, middle: 0.625 });
});
