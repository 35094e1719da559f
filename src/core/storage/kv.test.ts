import { kv, readStored } from './kv';

const asNumbers = (value: unknown) => (Array.isArray(value) ? (value as number[]) : undefined);

test('a damaged value reads as absent and is kept aside', async () => {
  await kv.set('mine', '[1, 2');
  expect(await readStored('mine', asNumbers, { keepDamaged: true })).toBeUndefined();
  expect(await kv.get('mine.damaged')).toBe('[1, 2');

  await kv.set('mine', '{"a":1}');
  expect(await readStored('mine', asNumbers, { keepDamaged: true })).toBeUndefined();
  expect(await kv.get('mine.damaged')).toBe('{"a":1}');
});
