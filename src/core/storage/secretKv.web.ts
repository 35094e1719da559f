import { kv } from './kv';

/** A browser has no keychain. One that denies us its store keeps no secrets, which is no failure. */
export const secretKv = { ...kv, get: (key: string) => kv.get(key).catch(() => null) };
