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
  expect(urgentSign({ text: '喂完奶肚子剧痛，刚做了胃造瘘', person: {} })?.say).toMatch(/^“.*现在就去急诊/));
