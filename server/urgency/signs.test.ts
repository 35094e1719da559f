import { SIGNS } from './allSigns';
import { sendsBy, withoutSlower } from './soonSaid';

test('the first sentence of each sign says how soon, for it is all that many read', () => {
  const slow = Object.entries(SIGNS).filter(([, { say, soon }]) => !sendsBy(say, soon));
  expect(slow).toEqual([]);
});

test.each([
  ['现在就去急诊。', 'today', true],
  ['今天就去医院。', 'now', false],
  ['发烧、腰疼，今天就去医院。', 'today', false],
  ['多喝水。发烧就今天去。', 'today', false],
  ['这周去看一下。', 'today', false],
] as const)('whether “%s” sends somebody as soon as %s', (text, soon, does) =>
  expect(sendsBy(text, soon)).toBe(does),
);

test('beside what cannot wait nothing says to wait', () =>
  expect(withoutSlower('别揉；两天内去看眼科。多喝水；过几天去查。', 'now')).toBe('别揉；多喝水。'));
