/** A browser has no keychain. */
export { kv as secretKv } from './kv';
