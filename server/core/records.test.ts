import { DatabaseSync } from 'node:sqlite';
import { openRecords } from './records';

test('pages of a list neither repeat nor skip a record, whatever is removed meanwhile', () => {
  const notes = openRecords(new DatabaseSync(':memory:')).of('ann').many<{ text: string }>('notes');
  for (const text of 'abcdefg') notes.put({ text });
  const first = notes.list({ limit: 3 });
  const last = first[2];
  notes.remove(last.id);
  notes.patch(notes.list({ oldestFirst: true })[0].id, { text: 'A' });
  const second = notes.list({ limit: 3, after: last.created_at });
  expect([...first, ...second].map(({ text }) => text).join('')).toBe('gfedcb');
  expect(notes.list({ limit: 1, sortedBy: 'updated_at' })).toMatchObject([{ text: 'A' }]);
  expect(notes.list({ after: 'damaged' })).toEqual([]);
});
