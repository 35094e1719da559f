import { loadOpinion } from '@/hearing/danger/opinion';
import type { Person } from '../person/person';
import { urgentSign } from './urgentSign';

beforeAll(loadOpinion);

const soonOf = (text: string, person: Person = {}) => urgentSign({ text, person })?.soon;

test.each(['白内障手术做完三天了', '我爸打胰岛素的', '胆结石', '血压低', '验孕棒两条杠', '喝完酒不吃主食'])(
  'what is only named can wait: %s',
  (text) => expect(soonOf(text)).toBeUndefined(),
);

test('what could wait cannot any more once it is told what they have, in either order', () => {
  expect(soonOf('他打胰岛素的', { said: ['喝完酒不吃主食'] })).toBe('today');
  expect(soonOf('喝完酒不吃主食', { health: '打胰岛素' })).toBe('today');
});

test('where it is heard how soon and not of what, their own words are said', () =>
  expect(urgentSign({ text: '感冒第五天，夹手指那个一直是90', person: {} })?.say).toMatch(
    /^(?:“.*”，)?这样.*现在就去急诊/,
  ));

test.each([
  ['看东西发黄，恶心', '地高辛', /地高辛中毒/],
  ['眼睛看东西模糊', '乙胺丁醇', /乙胺丁醇先停/],
  ['嘴里长了好几个溃疡', '甲氨蝶呤', /查血常规/],
  ['瘘的针眼一直流血', '血液透析', /按住针眼/],
  ['昨天少透了一次', '血液透析', /查血钾/],
])('what comes of their own medicine or treatment is named: %s (%s)', (text, health, expected) =>
  expect(urgentSign({ text, person: { health } })?.say).toMatch(expected),
);

test.each([
  ['瘘那边胳膊能量血压吗', '血液透析'],
  ['明天有事少透一次行吗', '血液透析'],
  ['看东西有点花', '红斑狼疮'],
])('what is asked before, or may be anybody’s, sends nobody: %s (%s)', (text, health) =>
  expect(urgentSign({ text, person: { health } })).toBeUndefined(),
);
