import { kv } from '@/core/storage/kv';

import { flagIn, loadRemoteConfig, remoteFlag, remoteValue } from './remoteConfig';

const CACHE_KEY = 'cl.remote_config.v1';
const reply = (body: unknown) => jest.fn().mockResolvedValue(new Response(JSON.stringify(body)));

test('cached switches hold without a network, and a key that the server no longer sends keeps its value', async () => {
  await kv.set(CACHE_KEY, '{"MAINTENANCE_MODE":"1"}');
  global.fetch = jest.fn().mockRejectedValue(new TypeError('Network request failed'));
  await loadRemoteConfig();
  expect(remoteFlag('MAINTENANCE_MODE')).toBe(true);

  global.fetch = reply({ data: { SIGNUP_ENABLED: true, NOTE: '' } });
  await loadRemoteConfig();
  global.fetch = reply({ data: {} });
  await loadRemoteConfig();
  expect(remoteValue('NOTE', '默认')).toBe('默认');
  expect(JSON.parse((await kv.get(CACHE_KEY))!)).toEqual({
    MAINTENANCE_MODE: '1',
    SIGNUP_ENABLED: 'true',
    NOTE: '',
  });
});

test('a switch is on for 1 and true in any case', () => {
  const values = { a: '1', b: 'TRUE', c: 'yes', d: '2', e: '' };
  expect(Object.keys(values).filter((key) => flagIn(values, key))).toEqual(['a', 'b']);
  expect([flagIn(values, 'e', true), flagIn(values, 'constructor')]).toEqual([true, false]);
});
