import { kv } from './kv';
import { secretKv } from './secretKv';

test('a secret is stored sealed, also one that an older version left in the clear', async () => {
  await kv.set('session', '{"name":"安"}');
  expect(await secretKv.get('session')).toBe('{"name":"安"}');
  expect(await kv.get('session')).not.toContain('name');
  expect(await secretKv.get('session')).toBe('{"name":"安"}');
});

test('a secret whose key stayed on another device reads as absent', async () => {
  const foreign = Buffer.from(JSON.stringify({ key: 'other', bytes: [1] })).toString('base64');
  await kv.set('session', `sealed:1:${foreign}`);
  expect(await secretKv.get('session')).toBeNull();
});
