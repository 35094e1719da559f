import { changePersonal, readPersonal } from '@/core/storage/personalKv';

import { DIGITAL_AVATAR_KEYS, DIGITAL_AVATAR_UNLOCK_KEY, digitalAvatarKey } from './avatarNames';

const AVATAR_PROFILES_KEY = 'digital_avatar_profiles_v1';
export const SELF_PROFILE_ID = 'self';
const NAME_LENGTH = 16;

/** Someone whose type the user entered. */
export type AvatarProfile = {
  id: string;
  name: string;
  /** The type as the user gave it: a code, a name, a title. */
  code: string;
  relation: 'self' | 'friend';
  createdAt: number;
};

type Code = string | null | undefined;

const keysIn = (value: unknown) =>
  Array.isArray(value)
    ? [...new Set(value)].filter((key): key is string => DIGITAL_AVATAR_KEYS.includes(key))
    : undefined;

/** The keys of the figures that the user has collected, in the order in which they came. */
export const loadUnlocked = async (): Promise<string[]> =>
  (await readPersonal(DIGITAL_AVATAR_UNLOCK_KEY, keysIn)) ?? [];

/** Adds the figure of a type to the collection. Resolves to what is new in it. */
export async function unlockByCode(code: Code): Promise<string[]> {
  const key = digitalAvatarKey(code);
  if (!key) return [];
  let isNew = false;
  await changePersonal(DIGITAL_AVATAR_UNLOCK_KEY, keysIn, (unlocked = []) => {
    isNew = !unlocked.includes(key);
    return isNew ? [...unlocked, key] : unlocked;
  });
  return isNew ? [key] : [];
}

/** Adds the figure of the user's own type and resolves to the whole collection. */
export async function syncSelfAvatar(code: Code): Promise<string[]> {
  await unlockByCode(code);
  return loadUnlocked();
}

function isProfile(value: unknown): value is AvatarProfile {
  const { id, name, code, relation } = (value ?? {}) as Partial<AvatarProfile>;
  return [id, name, code].every((text) => typeof text === 'string') && /^(self|friend)$/.test(`${relation}`);
}

const profilesIn = (value: unknown) => (Array.isArray(value) ? value.filter(isProfile) : undefined);

export const loadProfiles = async (): Promise<AvatarProfile[]> =>
  (await readPersonal(AVATAR_PROFILES_KEY, profilesIn)) ?? [];

/** Keeps a friend and their type; nothing without a name or with a text that names no type. */
export async function addFriendProfile(name: string, code: string): Promise<AvatarProfile | undefined> {
  const shown = cut(name.trim());
  if (!shown || !digitalAvatarKey(code)) return undefined;
  const createdAt = Date.now();
  const id = `friend_${createdAt}_${Math.random().toString(36).slice(2, 7).padEnd(5, '0')}`;
  const profile: AvatarProfile = { id, name: shown, code: code.trim(), relation: 'friend', createdAt };
  await changePersonal(AVATAR_PROFILES_KEY, profilesIn, (profiles = []) => [...profiles, profile]);
  return profile;
}

/** Resolves to the profiles that are left. The user's own stays. */
export async function removeFriendProfile(id: string): Promise<AvatarProfile[]> {
  const isLeft = (profile: AvatarProfile) => profile.id === SELF_PROFILE_ID || profile.id !== id;
  const remove = (profiles: AvatarProfile[] = []) => profiles.filter(isLeft);
  return (await changePersonal(AVATAR_PROFILES_KEY, profilesIn, remove)).value;
}

/** The limit may fall within a character of two code units: such a character goes whole. */
const cut = (name: string) => name.slice(0, NAME_LENGTH).replace(/[\uD800-\uDBFF]$/, '');
