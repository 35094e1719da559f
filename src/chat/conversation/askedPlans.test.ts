import { planKeyFor, settlePlan } from './askedPlans';

test('a plan that is asked for again is the same until it has come', async () => {
  const key = await planKeyFor('七天助眠');
  expect(await planKeyFor('七天助眠')).toBe(key);
  expect(await planKeyFor('七天护眼')).not.toBe(key);
  await settlePlan(key);
  expect(await planKeyFor('七天助眠')).not.toBe(key);
});
