import { create } from 'zustand';

import { callServer } from '@/core/requests/callServer';
import { kv, readStored, writeStored } from '@/core/storage/kv';
import { isLanguageTag } from '@/i18n/languages';

import { PREF_DEFAULTS, type UserPrefs } from './userPrefs';

/** The start-up read of the language looks into the same record. */
const PREFS_KEY = '@chenglan_user_prefs';
/** Where older builds kept the skin, and look for it still. */
export const OLDER_SKIN_KEY = '@chenglan/wuxing-skin/v1';
const SERVER_PATH = '/settings/preferences';

type StoredFields = Record<string, unknown>;

/** The record as the app works with it. `loaded`: the device's store has been read. */
export const usePrefs = create<{ prefs: UserPrefs; loaded: boolean }>(() => ({
  prefs: PREF_DEFAULTS,
  loaded: false,
}));

const fieldsOf = (value: unknown) =>
  value && typeof value === 'object' && !Array.isArray(value) ? (value as StoredFields) : undefined;

/** Keeps fields that this build does not know. */
const withDefaults = (fields: StoredFields): UserPrefs => ({
  ...PREF_DEFAULTS,
  ...Object.fromEntries(Object.entries(fields).filter(isUsable)),
});

/** A known field of another type was damaged; a language that is no tag would stop the whole app. */
function isUsable([key, value]: [string, unknown]): boolean {
  if (key === 'language') return value === 'system' || isLanguageTag(value);
  return !Object.hasOwn(PREF_DEFAULTS, key) || typeof value === typeof PREF_DEFAULTS[key as keyof UserPrefs];
}

export async function readLocalPrefs(): Promise<void> {
  const fields = await readStored(PREFS_KEY, fieldsOf, { keepDamaged: true });
  usePrefs.setState({ prefs: withDefaults(fields ?? {}), loaded: true });
}

/** The server's copy replaces the record, but for what the user changed while it was on its way. */
export async function readServerPrefs(token: string, signal: AbortSignal): Promise<void> {
  const before = usePrefs.getState().prefs;
  let copy: unknown;
  try {
    copy = await callServer(SERVER_PATH, { session: token, signal });
  } catch {
    return; // Offline or refused: the device's own record serves.
  }
  if (signal.aborted) return;

  const current = Object.entries(usePrefs.getState().prefs);
  const changed = current.filter(([key, value]) => value !== before[key as keyof UserPrefs]);
  const fields = { ...fieldsOf(copy), ...Object.fromEntries(changed) };
  const prefs = withDefaults(fields);
  usePrefs.setState({ prefs });
  void writeStored(PREFS_KEY, fields);
  if (prefs.skin !== before.skin) rememberForOlderBuilds(prefs.skin);
}

/** Changes fields on the device and, with a session, on the server, whose next copy settles what got lost. */
export function changePrefs(changes: Partial<UserPrefs>, token?: string): void {
  const prefs = { ...usePrefs.getState().prefs, ...changes };
  usePrefs.setState({ prefs });
  void writeStored(PREFS_KEY, prefs);
  if (token) callServer(SERVER_PATH, { method: 'PUT', body: changes, session: token }).catch(() => {});
}

export function rememberForOlderBuilds(skin: string): void {
  // Only a convenience for an older build: without it that build shows the brand's skin.
  kv.set(OLDER_SKIN_KEY, skin).catch(() => {});
}
