import { pbkdf2Async } from '@noble/hashes/pbkdf2';
import { sha256 } from '@noble/hashes/sha2';
import {
  aesDecryptAsync,
  AESEncryptionKey,
  aesEncryptAsync,
  AESSealedData,
  getRandomBytes,
} from 'expo-crypto';

/** By which a file says that it is one of ours. */
const MARK = new TextEncoder().encode('CLMIRROR1');
const SALT_BYTES = 16;
/** So slow that nobody tries out a million passwords. */
const ROUNDS = 200_000;

const keyFrom = async (password: string, salt: Uint8Array) =>
  AESEncryptionKey.import(await pbkdf2Async(sha256, password, salt, { c: ROUNDS, dkLen: 32 }));

/** The text as a file that opens with the password alone. */
export async function sealed(text: string, password: string): Promise<Uint8Array> {
  const salt = getRandomBytes(SALT_BYTES);
  const closed = await aesEncryptAsync(new TextEncoder().encode(text), await keyFrom(password, salt));
  const content = await closed.combined();
  const file = new Uint8Array(MARK.length + SALT_BYTES + content.length);
  file.set(MARK);
  file.set(salt, MARK.length);
  file.set(content, MARK.length + SALT_BYTES);
  return file;
}

/** Undefined with another password, and for any other file. */
export async function unsealed(file: Uint8Array, password: string): Promise<string | undefined> {
  if (!MARK.every((byte, i) => file[i] === byte)) return undefined;
  const [salt, content] = [
    file.slice(MARK.length, MARK.length + SALT_BYTES),
    file.slice(MARK.length + SALT_BYTES),
  ];
  try {
    const text = await aesDecryptAsync(AESSealedData.fromCombined(content), await keyFrom(password, salt));
    return new TextDecoder().decode(text);
  } catch {
    return undefined;
  }
}
