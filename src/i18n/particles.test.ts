import { fitOne, fitParticles } from './particles';

test.each([
  ['심장 경락이(가) 주관합니다', '심장 경락이 주관합니다'],
  ["'태계'을(를) 3분씩", "'태계'를 3분씩"],
  ['목이(가) 아니라 폐와(과) 간와(과)', '목이 아니라 폐와 간과'],
  ['서울(으)로, 남쪽(으)로, 배(으)로', '서울로, 남쪽으로, 배로'],
  ['21을(를), 30을(를), 35은(는), 7(으)로', '21을, 30을, 35는, 7로'],
  ['gān은(는) pí을(를)', 'gān은 pí를'],
  ['ChengLan이(가), {name}은(는)', 'ChengLan이(가), {name}은(는)'],
])('%s becomes %s', (written, shown) => {
  expect(fitParticles(written)).toBe(shown);
});

test.each([
  ['For 1 days, 1 times a day', 'For 1 day, 1 time a day'],
  ['Delivered to 1 people', 'Delivered to 1 person'],
  ['1 findings · 1 items', '1 finding · 1 item'],
  ['21 days, 0–1 hours, 3.1 points', '21 days, 0–1 hours, 3.1 points'],
])('%s becomes %s', (written, shown) => {
  expect(fitOne(written)).toBe(shown);
});
