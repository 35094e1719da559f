import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';

import { kv } from './kv';

const KEY_NAME = 'chenglan.kv.key';
const KEY_ACCESS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
const SEALED = 'sealed:1:';

let pendingKey: Promise<AESEncryptionKey> | undefined;

/**
 * Like `kv`, for tokens: the store holds ciphertext and the platform's keychain the key to it.
 * The keychain itself takes no texts as long as a session.
 */
export const secretKv = {
  /** Rejects while the keychain cannot be read, so that a secret which is still there never reads as absent. */
  async get(key: string): Promise<string | null> {
    const stored = await kv.get(key);
    if (stored === null) return null;
    if (stored.startsWith(SEALED)) return unseal(stored.slice(SEALED.length));
    // Versions before this one stored plain text. What cannot be sealed now is sealed at a later read.
    await secretKv.set(key, stored).catch(() => {});
    return stored;
  },
  async set(key: string, value: string): Promise<void> {
    const sealed = await aesEncryptAsync(new TextEncoder().encode(value), await encryptionKey());
    await kv.set(key, SEALED + (await sealed.combined('base64')));
  },
  remove: kv.remove,
};

async function unseal(sealed: string): Promise<string | null> {
  const key = await encryptionKey();
  try {
    return new TextDecoder().decode(await aesDecryptAsync(AESSealedData.fromCombined(sealed), key));
  } catch {
    // A backup brings the store to a new device, but never the old device's key.
    return null;
  }
}

function encryptionKey(): Promise<AESEncryptionKey> {
  pendingKey ??= readOrMakeKey().catch((error) => {
    pendingKey = undefined;
    throw error;
  });
  return pendingKey;
}

async function readOrMakeKey(): Promise<AESEncryptionKey> {
  const stored = await SecureStore.getItemAsync(KEY_NAME, KEY_ACCESS);
  if (stored) return AESEncryptionKey.import(stored, 'base64');
  const key = await AESEncryptionKey.generate();
  await SecureStore.setItemAsync(KEY_NAME, await key.encoded('base64'), KEY_ACCESS);
  return key;
}
