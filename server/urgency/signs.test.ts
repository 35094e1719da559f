import { valuesIn, worstOf } from '../archive/measuredValues';
import { SIGNS, type SignName } from './allSigns';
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

test.each<[SignName, said: string, trait: string]>([
  ['发烧 · 在化疗', '体温38.5', '癌症治疗'],
  ['发烧 · 免疫力低', '体温38.5', '免疫力被药压着或很低'],
  ['发烧 · 刚生完', '体温38.5', '哺乳或坐月子'],
  ['发烧 · 怀孕', '体温38.5', '怀孕'],
  ['烧过四十度', '体温40.6', ''],
  ['怀孕头疼眼花上腹疼 · 怀孕', '血压165/112', '怀孕'],
  ['血糖高又吐、喘、犯困 · 糖尿病', '血糖28，一直吐', '血糖高'],
  ['血糖低、手抖出汗心慌 · 糖尿病', '血糖3.2', ''],
  ['嘴唇手指发紫', '血氧82', ''],
])('a measured value sends as soon as its sign: %s', (sign, said, trait) => {
  const value = worstOf(valuesIn(said, { traits: [trait], said }));
  expect(sendsBy(value?.say ?? '', SIGNS[sign].soon)).toBe(true);
});
