import type { AsideSeal } from './asideSeal';

export type { AsideSeal } from './asideSeal';

const NONCE_BYTES = 12;
const KEY_BYTES = 32;

/**
 * Whoever sits down at a browser can read all that it stores. What a person leaves there is closed with a key that only
 * their account knows: `key` holds 32 bytes in base64.
 */
export function sealOf(key: string | undefined): AsideSeal {
  // Browsers encipher on pages with https alone.
  const subtle = key ? globalThis.crypto?.subtle : undefined;
  const imported = subtle?.importKey('raw', bytesOf(key!), 'AES-GCM', false, ['encrypt', 'decrypt']);
  return {
    async close(text) {
      if (!subtle) return undefined;
      const iv = crypto.getRandomValues(new Uint8Array(NONCE_BYTES));
      const data = new TextEncoder().encode(text);
      const closed = await subtle.encrypt({ name: 'AES-GCM', iv }, (await imported)!, data);
      return textOf(iv) + textOf(new Uint8Array(closed));
    },
    async open(closed) {
      if (!subtle) return undefined;
      try {
        // The nonce's twelve bytes are sixteen characters.
        const [iv, data] = [bytesOf(closed.slice(0, 16)), bytesOf(closed.slice(16))];
        return new TextDecoder().decode(
          await subtle.decrypt({ name: 'AES-GCM', iv }, (await imported)!, data),
        );
      } catch {
        return undefined;
      }
    },
  };
}

export const newSealKey = (): string | undefined =>
  globalThis.crypto?.subtle && textOf(crypto.getRandomValues(new Uint8Array(KEY_BYTES)));

const bytesOf = (base64: string) => Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));

const textOf = (bytes: Uint8Array) => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
