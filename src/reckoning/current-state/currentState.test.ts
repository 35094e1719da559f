import { TEMPERAMENT_PROFILES } from '@/reckoning/content/temperamentProfiles';

import { buildCenteredWeek, daySubLabel } from './dayLabels';
import { diseaseList, weightDiseaseShares } from './diseaseShares';
import { colorFromName } from './luckyColors';
import { parseYiJi, weakestDimension } from './stateLine';

const state = (jing: number, qi: number, shen: number) => ({
  jing: { value: jing },
  qi: { value: qi },
  shen: { value: shen },
});

test.each([
  ['2026-02-04', '立春'],
  ['2026-10-01', '国庆节'],
  ['2026-02-17', '春节'],
  ['2026-12-23', '冬一九'],
  ['2026-05-20', '初四'],
])('%s is known as %s', (day, label) => expect(daySubLabel(new Date(`${day}T12:00`))).toBe(label));

test('a week has its day in the middle, over the end of a month too', () => {
  const days = buildCenteredWeek(new Date(2026, 2, 1, 23));
  expect(days.map((day) => day.getDate())).toEqual([26, 27, 28, 1, 2, 3, 4]);
});

test.each([
  ['😊申时膀胱经当令，精气神平稳，📝宜多饮水，忌久坐。', { yi: '多饮水', ji: '久坐' }],
  ['宜早睡忌熬夜', { yi: '早睡忌熬夜', ji: '熬夜' }],
  ['不宜久坐。宜，宜散步', { yi: '散步', ji: '' }],
])('what %s asks', (text, asked) => expect(parseYiJi(text)).toEqual(asked));

test('the first of the lowest is the weakest, and a colour has its first word’s', () => {
  expect(weakestDimension(state(72, 65, 65))).toBe('qi');
  expect(weakestDimension(undefined)).toBe('jing');
  expect(['苍青', '紫青', '玫瑰'].map(colorFromName)).toEqual(['#35A77E', '#8250F0', '#7B5BE6']);
});

test('the shares of complaints follow the three and keep their sum', () => {
  const wood = diseaseList({ found: [], profile: TEMPERAMENT_PROFILES[0], element: '木' });
  expect(weightDiseaseShares(wood, state(70, 70, 70))).toEqual([
    { name: '肝郁气滞', pct: 25.1 },
    { name: '失眠多梦', pct: 19.7 },
    { name: '春季过敏', pct: 3.6 },
    { name: '偏头痛', pct: 16.1 },
    { name: '乳腺增生', pct: 3.6 },
  ]);
  const water = diseaseList({ found: [], element: '水' });
  const shares = weightDiseaseShares(water, state(40, 80, 70)).map(({ pct }) => pct);
  expect(shares).toEqual([26.8, 19.8, 18, 20.1, 15.3]);
  expect(weightDiseaseShares(wood, undefined)).toBe(wood);
});
