import { readPersonal, writePersonal } from '@/core/storage/personalKv';

import { DIGITAL_AVATAR_KEYS, DIGITAL_AVATAR_UNLOCK_KEY, digitalAvatarKey } from './avatarNames';
import { inTurn } from './inTurn';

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

const asList = (value: unknown) => (Array.isArray(value) ? (value as unknown[]) : undefined);

/** The keys of the figures that the user has collected, in the order in which they came. */
export async function loadUnlocked(): Promise<string[]> {
  const stored = new Set(await readPersonal(DIGITAL_AVATAR_UNLOCK_KEY, asList));
  return [...stored].filter((key): key is string => DIGITAL_AVATAR_KEYS.includes(key as string));
}

/** Adds the figure of a type to the collection. Resolves to what is new in it. */
export const unlockByCode = (code: Code): Promise<string[]> =>
  inTurn(async () => {
    const key = digitalAvatarKey(code);
    const unlocked = await loadUnlocked();
    if (!key || unlocked.includes(key)) return [];
    await writePersonal(DIGITAL_AVATAR_UNLOCK_KEY, [...unlocked, key]);
    return [key];
  });

/** Adds the figure of the user's own type and resolves to the whole collection. */
export async function syncSelfAvatar(code: Code): Promise<string[]> {
  await unlockByCode(code);
  return loadUnlocked();
}

function isProfile(value: unknown): value is AvatarProfile {
  const { id, name, code, relation } = (value ?? {}) as Partial<AvatarProfile>;
  return [id, name, code].every((text) => typeof text === 'string') && /^(self|friend)$/.test(`${relation}`);
}

export const loadProfiles = async (): Promise<AvatarProfile[]> =>
  ((await readPersonal(AVATAR_PROFILES_KEY, asList)) ?? []).filter(isProfile);

/** Keeps a friend and their type; nothing without a name or with a text that names no type. */
export async function addFriendProfile(name: string, code: string): Promise<AvatarProfile | undefined> {
  const shown = cut(name.trim());
  if (!shown || !digitalAvatarKey(code)) return undefined;
  const createdAt = Date.now();
  const id = `friend_${createdAt}_${Math.random().toString(36).slice(2, 7).padEnd(5, '0')}`;
  const profile: AvatarProfile = { id, name: shown, code: code.trim(), relation: 'friend', createdAt };
  await inTurn(async () => writePersonal(AVATAR_PROFILES_KEY, [...(await loadProfiles()), profile]));
  return profile;
}

/** Resolves to the profiles that are left. The user's own stays. */
export const removeFriendProfile = (id: string): Promise<AvatarProfile[]> =>
  inTurn(async () => {
    const profiles = await loadProfiles();
    if (id === SELF_PROFILE_ID) return profiles;
    const rest = profiles.filter((profile) => profile.id !== id);
    await writePersonal(AVATAR_PROFILES_KEY, rest);
    return rest;
  });

/** The limit may fall within a character of two code units: such a character goes whole. */
const cut = (name: string) => name.slice(0, NAME_LENGTH).replace(/[\uD800-\uDBFF]$/, '');
