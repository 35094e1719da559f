import { create } from 'zustand';

import { VARIANT } from '@/core/config/variant';
import { deviceLanguage } from '@/core/language/startUpLanguage';
import { callServer } from '@/core/requests/callServer';
import { kv } from '@/core/storage/kv';
import {
  changePersonal,
  onPersonChange,
  PREFERENCES,
  readPersonal,
  writePersonal,
} from '@/core/storage/personalKv';
import { isLanguageTag } from '@/i18n/languages';

import { isChildForm, PREF_DEFAULTS, type UserPrefs } from './userPrefs';

/** Where older builds kept the skin, and look for it still. */
export const OLDER_SKIN_KEY = '@chenglan/wuxing-skin/v1';
/** Changes that the server has not taken yet. */
const UNSENT_KEY = `${PREFERENCES}.unsent`;
/** The form in which this phone is used: whoever lends one to a child keeps their others. */
const FORM_KEY = `${PREFERENCES}.form`;
const SERVER_PATH = '/settings/preferences';

type StoredFields = Record<string, unknown>;

/** The record as the app works with it. `loaded`: the device's store has been read. */
export const usePrefs = create<{ prefs: UserPrefs; loaded: boolean }>(() => ({
  prefs: PREF_DEFAULTS,
  loaded: false,
}));

/** For what runs without a screen; screens read `childPrivacy` of the settings. */
export const isChildPrivate = () => isChildForm(usePrefs.getState().prefs);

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
  const fields = await readPersonal(PREFERENCES, fieldsOf, { keepDamaged: true });
  const prefs = withDefaults(fields ?? { language: firstLanguage() });
  if (!fields && prefs.language !== PREF_DEFAULTS.language) void writePersonal(PREFERENCES, prefs);
  usePrefs.setState({ prefs, loaded: true });
}

/** Where nobody has chosen: a mirror's own, else the language on the screen, and at the very first start the device's. */
function firstLanguage(): string {
  if (VARIANT === 'viroza') return PREF_DEFAULTS.language;
  const { loaded, prefs } = usePrefs.getState();
  return loaded ? prefs.language : deviceLanguage();
}

onPersonChange(() => void readLocalPrefs());

/** The server's copy replaces the record, but for what the user changed while it was on its way or out of reach. */
export async function readServerPrefs(token: string, signal: AbortSignal): Promise<void> {
  const before = usePrefs.getState().prefs;
  let copy: unknown;
  try {
    copy = await callServer(SERVER_PATH, { session: token, signal });
  } catch {
    return; // Offline or refused: the device's own record serves.
  }
  const unsent = (await readPersonal(UNSENT_KEY, fieldsOf)) ?? {};
  const form = await readPersonal(FORM_KEY, fieldsOf);
  if (signal.aborted) return;

  const current = Object.entries(usePrefs.getState().prefs);
  const changed = current.filter(([key, value]) => value !== before[key as keyof UserPrefs]);
  const known = fieldsOf(copy) ?? {};
  // Where nobody has chosen a language, each device keeps its own; a new account takes on the one in which it was made.
  const ofDevice = before.language === PREF_DEFAULTS.language ? {} : { language: before.language };
  const language = Object.keys(known).length === 0 ? ofDevice : {};
  const ofPhone = [form, known].some((one) => one?.appMode === 'child') ? form : {};
  const fields = { ...ofDevice, ...known, ...ofPhone, ...unsent, ...Object.fromEntries(changed) };
  const prefs = withDefaults(fields);
  usePrefs.setState({ prefs });
  void writePersonal(PREFERENCES, fields);
  keepForm(prefs);
  const toSend = { ...language, ...unsent };
  if (Object.keys(toSend).length > 0) void sendChanges(toSend, token);
  if (prefs.skin !== before.skin) rememberForOlderBuilds(prefs.skin);
}

/** Changes fields on the device and, with a session, on the server, if need be later. */
export function changePrefs(changes: Partial<UserPrefs>, token?: string): void {
  const prefs = { ...usePrefs.getState().prefs, ...changes };
  usePrefs.setState({ prefs });
  void writePersonal(PREFERENCES, prefs);
  if (changes.appMode) keepForm(prefs);
  if (!token) return;
  const kept = changePersonal(UNSENT_KEY, fieldsOf, (unsent) => ({ ...unsent, ...changes }));
  void kept.then(() => sendChanges(changes, token));
}

const keepForm = ({ appMode, elderMode }: UserPrefs) => void writePersonal(FORM_KEY, { appMode, elderMode });

async function sendChanges(changes: StoredFields, token: string) {
  try {
    await callServer(SERVER_PATH, { method: 'PUT', body: changes, session: token });
  } catch {
    return; // They go along with the next reading of the server's copy.
  }
  // What was changed again meanwhile is on a way of its own.
  await changePersonal(UNSENT_KEY, fieldsOf, (unsent = {}) =>
    Object.fromEntries(Object.entries(unsent).filter(([key, value]) => value !== changes[key])),
  );
}

export function rememberForOlderBuilds(skin: string): void {
  // Only a convenience for an older build: without it that build shows the brand's skin.
  kv.set(OLDER_SKIN_KEY, skin).catch(() => {});
}
