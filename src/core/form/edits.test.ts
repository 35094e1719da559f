import { tellsMore, withEdits } from './edits';

const FOUND = { has: true, sources: ['花粉', '牛奶'], entries: [{ name: '芒果' }], note: '' };

test.each([
  [
    'an entry of each',
    { sources: ['花粉', '牛奶', '海鲜'] },
    { sources: ['花粉', '牛奶', '青霉素'] },
    ['花粉', '牛奶', '青霉素', '海鲜'],
  ],
  [
    'one took away what the other kept',
    { sources: ['花粉'] },
    { sources: ['花粉', '牛奶', '青霉素'] },
    ['花粉', '青霉素'],
  ],
  [
    'both added the same',
    { sources: ['花粉', '牛奶', '海鲜'] },
    { sources: ['花粉', '牛奶', '海鲜'] },
    ['花粉', '牛奶', '海鲜'],
  ],
  ['only the other wrote', { note: '左臂' }, { sources: [] }, []],
])('what two devices have changed of a record stands side by side: %s', (_, mine, theirs, sources) => {
  const newest = { ...FOUND, ...theirs, entries: [{ name: '桃子' }] };
  expect(withEdits(newest, { before: FOUND, after: { ...FOUND, ...mine } })).toEqual({
    ...newest,
    ...mine,
    sources,
  });
});

test.each([
  [{ sources: ['花粉'], note: '' }, false],
  [{ has: false, entries: [] }, false],
  [{ sources: ['花粉', '青霉素'] }, true],
  [{ note: '左臂' }, true],
])('%j tells more than before: %s', (changed, tells) =>
  expect(tellsMore({ before: FOUND, after: { ...FOUND, ...changed } })).toBe(tells),
);
