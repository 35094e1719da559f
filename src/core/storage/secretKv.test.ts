import { kv } from './kv';
import { secretKv } from './secretKv';

// Stands for the platform's cipher and keychain: a text reads back only with the key that sealed it.
const mockKeychain = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (name: string) => mockKeychain.get(name) ?? null,
  setItemAsync: async (name: string, value: string) => void mockKeychain.set(name, value),
}));
jest.mock('expo-crypto', () => {
  const keyOf = (id: string) => ({ id, encoded: async () => id });
  return {
    AESEncryptionKey: {
      generate: async () => keyOf(`key${Math.random()}`),
      import: async (id: string) => keyOf(id),
    },
    AESSealedData: { fromCombined: (text: string) => JSON.parse(Buffer.from(text, 'base64').toString()) },
    aesEncryptAsync: async (bytes: Uint8Array, key: { id: string }) => ({
      combined: async () =>
        Buffer.from(JSON.stringify({ key: key.id, bytes: [...bytes] })).toString('base64'),
    }),
    aesDecryptAsync: async (sealed: { key: string; bytes: number[] }, key: { id: string }) => {
      if (sealed.key !== key.id) throw new Error('wrong key');
      return new Uint8Array(sealed.bytes);
    },
  };
});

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
