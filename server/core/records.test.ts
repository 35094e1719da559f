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

test('whoever reads all of their records meets nobody else’s, whatever is removed and written meanwhile', () => {
  const records = openRecords(new DatabaseSync(':memory:'));
  const [ann, bob] = ['ann', 'bob'].map((owner) => records.of(owner).many<{ text: string }>('notes'));
  const written = Array.from({ length: 50 }, (_, place) => ann.put({ text: `${place}` }));
  const portions = records.of('ann').everything();
  const { value: first = [] } = portions.next();
  ann.remove(written[49].id);
  bob.put({ text: 'secret' });
  const read = [...first, ...[...portions].flat()].map(({ record }) => record.text);
  expect(read).toEqual(written.slice(0, 49).map(({ text }) => text));
});

test('the plans of some days are those that had a part of them, also of one that was on the calendar twice', () => {
  const plans = openRecords(new DatabaseSync(':memory:')).of('ann').many<object>('plans');
  const ids = (from: string, until?: string) =>
    plans
      .list({ within: { from, until } })
      .map(({ id }) => id)
      .sort();
  plans.put({ startDate: '2026-02-26', days: 7 }, { id: 'spring' });
  plans.put({ startDate: '2026-04-01', days: 1 }, { id: 'april' });
  plans.put({ startDate: '2026-09-01', days: 7, earlier: [{ startDate: '2026-03-01' }] }, { id: 'twice' });
  plans.put({ days: 7 }, { id: 'draft' });
  expect(ids('2026-03-04', '2026-03-31')).toEqual(['spring', 'twice']);
  expect(ids('2026-03-05', '2026-03-31')).toEqual(['twice']);
  expect(ids('2026-04-01')).toEqual(['april', 'twice']);
});

test('texts and files of somebody and their child take room together, which they give back', () => {
  const db = new DatabaseSync(':memory:');
  const ann = openRecords(db).of('ann');
  const notes = ann.many<{ text: string }>('notes');
  const { id } = notes.put({ text: '氣'.repeat(1000) });
  const long = ann.room();
  expect(long).toBeGreaterThan(3000);
  ann.under('child').many('uploads').put({ size: 70_000 }, { id: 'photo' });
  ann.many('uploads').put({ size: 10 });
  expect(ann.room()).toBe(long + 70_000 + 50_000);
  notes.patch(id, { text: '' });
  expect(ann.room()).toBeLessThan(120_100);
  const before = ann.room();
  // Data from before anybody counted.
  db.exec(
    'DROP TRIGGER room_added; DROP TRIGGER room_changed; DROP TRIGGER room_given_back; DROP TABLE rooms',
  );
  expect(openRecords(db).of('ann').room()).toBe(before);
  openRecords(db).of('ann').removeAll();
  expect(ann.room()).toBe(0);
});

test('what has grown long is removed portion by portion, for somebody and their child alone', () => {
  const records = openRecords(new DatabaseSync(':memory:'));
  const [ann, child, bob] = [records.of('ann'), records.of('ann').under('child'), records.of('bob')];
  for (const own of [ann, child, bob]) {
    own.many('family').put({});
    for (let day = 0; day < 100; day += 1) own.many('readings/steps').put({});
  }
  expect([...ann.removeLongLists()].length).toBeGreaterThan(2);
  const left = (kind: string) => [ann, child, bob].map((own) => own.many(kind).count());
  expect([left('readings/steps'), left('family')]).toEqual([
    [0, 0, 100],
    [1, 1, 1],
  ]);
});
