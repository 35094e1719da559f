import { estimateCalories, findSport, SPORT_CATEGORIES } from './sports';

test('the table holds 41 sports with a key of their own, 13 across open ground', () => {
  const sports = SPORT_CATEGORIES.flatMap(({ sports }) => sports);
  expect(new Set(sports.map(({ key }) => key)).size).toBe(41);
  expect(sports.filter(({ gps }) => gps)).toHaveLength(13);
  expect(findSport('swim_ball')).toMatchObject({ sport: { name: '排球' }, category: { key: 'ball' } });
  expect([findSport(), findSport('constructor')]).toEqual([null, null]);
});

test.each([
  [9, 60, 1800, 270],
  [3, 70, 59, 3.4],
  [9, 0, 1800, 270],
  [9, NaN, 1800, 270],
])('met %d with %d kg over %d s takes %d kcal', (met, weight, seconds, kcal) => {
  expect(estimateCalories(met, weight, seconds)).toBe(kcal);
});
