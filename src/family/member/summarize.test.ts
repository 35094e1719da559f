import { habitFor, summarize } from './summarize';

const t = (text: string) => text;

test.each([
  [{ has: true, sources: ['青霉素'], typed: [{ name: '芒果' }, { name: '' }] }, '青霉素、芒果'],
  [{ has: true, sources: [], typed: undefined }, '已填写'],
  [{ has: false, sources: ['青霉素'] }, '无'],
])('%j reads %s', (record, line) => expect(summarize(record, 'has', ['sources', 'typed'], t)).toBe(line));

test.each([
  ['1-3年', '1-3年'],
  ['10年以上', '10年以上'],
  ['10', '10年'],
  ['', '已填写'],
])('a habit of "%s" reads %s', (years, line) => expect(habitFor({ has: true, years }, t)).toBe(line));
