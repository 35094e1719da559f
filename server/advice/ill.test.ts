import { answerThrough } from './gate';

const answered = (text: string, health: string, isComplaint = false) =>
  answerThrough({ text, person: { health } }, { text: '四十度的水，泡十二分钟。', isComplaint }).text;

test.each([
  ['能泡脚吗', '截瘫', /^照「截瘫」这一条：泡脚只用37 ℃以下/],
  ['能泡脚吗', '正在化疗', /^照「化疗」这一条：泡脚可以/],
  ['能泡脚吗', '癫痫', /^四十度/],
  ['能热敷吗', '心衰', /^四十度/],
  ['能坐飞机吗', '血液透析', /^照「透析」这一条：出门前先约好/],
  ['能去西藏吗', '腹主动脉瘤', /^有「主动脉瘤」，这件事先问血管外科。\n\n这些别等/],
])('the gravely ill hear what was written for them, or their doctor: %s (%s)', (text, health, expected) => {
  expect(answered(text, health)).toMatch(expected);
});

test.each([
  ['腰疼怎么办', '腹主动脉瘤', /^有「主动脉瘤」，这样的马上去急诊：[^。]*腰[^]*四十度/],
  ['腰疼怎么办', '癫痫', /^四十度[^]*先问神经内科/],
  ['发烧怎么办', '血液透析', /^有「透析」，发烧这样办：到 37.5 ℃/],
])('a complaint of theirs may be another matter: %s (%s)', (text, health, expected) => {
  expect(answered(text, health, true)).toMatch(expected);
});
