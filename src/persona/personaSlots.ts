import { markStale, openResource } from '@/core/requests/resource';
import { changePersonal, personalKv, readPersonal } from '@/core/storage/personalKv';
import { useProfile } from '@/core/profiles/profileApi';
import type { Translate } from '@/i18n/tpl';

import { digitalAvatarDisplayName } from './avatarNames';
import { DIGITAL_AVATARS, digitalAvatarByKey, picturesOf } from './avatars';
import { loadUnlocked } from './avatarUnlocks';

/** The app's own spirit. */
export const DEFAULT_PERSONA_KEY = 'derudaz';
/** The archive follows the figure of the user's temperament. */
export const AUTO_PERSONA_KEY = 'auto';
const AVATAR_PREFIX = 'avatar:';
export const SPIRIT_IMAGE: number = require('../../assets/avatars3d/derudaz.webp');

const PERSONA_CONFIG_KEY = '@chenglan/digital-persona/slots/v1';
/** Before each place had its own figure there was one for all. */
const HOME_PERSONA_KEY = '@chenglan/home-digital-persona/v2';

/** Names what screens have read of it. */
const PERSONA_SLOTS = 'persona-slot';

export type PersonaSlot = 'home' | 'profile' | 'archive';

const MODES = ['both', 'home', 'profile', 'split'] as const;
/** Where the figure shows beside the archive; "split" lets home and profile tab differ. */
export type PersonaMode = (typeof MODES)[number];

export type PersonaConfig = { mode: PersonaMode } & Record<PersonaSlot, string>;
export type PersonaOption = { key: string; label: string; source: number };

export const personaOptions = (t: Translate, gender: string | undefined): PersonaOption[] => [
  {
    key: DEFAULT_PERSONA_KEY,
    label: t('灵枢 · 澄岚数字精灵'),
    source: SPIRIT_IMAGE,
  },
  ...DIGITAL_AVATARS.map((avatar) => ({
    key: AVATAR_PREFIX + avatar.key,
    label: digitalAvatarDisplayName(t, avatar),
    source: picturesOf(avatar, gender).image3d,
  })),
];

export const personaAvatarKey = (key: string): string | undefined =>
  key.startsWith(AVATAR_PREFIX) ? key.slice(AVATAR_PREFIX.length) : undefined;

export function isPersonaUnlocked(key: string, unlocked: readonly string[]): boolean {
  const avatar = personaAvatarKey(key);
  return avatar === undefined
    ? key === DEFAULT_PERSONA_KEY || key === AUTO_PERSONA_KEY
    : unlocked.includes(avatar);
}

export function resolvePersonaSource(key: string, gender: string | undefined): number {
  const avatar = digitalAvatarByKey(personaAvatarKey(key));
  return avatar ? picturesOf(avatar, gender).image3d : SPIRIT_IMAGE;
}

/** The figure of this name as the user would be it. */
export const usePersonaSource = (key = ''): number => resolvePersonaSource(key, useProfile().data?.gender);

/** The one choice of former days. It falls back to the spirit when its figure is locked. */
export async function loadPersonaKey(): Promise<string> {
  try {
    const key = (await personalKv.get(HOME_PERSONA_KEY))?.trim() || DEFAULT_PERSONA_KEY;
    if (key === DEFAULT_PERSONA_KEY || isPersonaUnlocked(key, await loadUnlocked())) return key;
    await personalKv.set(HOME_PERSONA_KEY, DEFAULT_PERSONA_KEY);
  } catch {
    // The spirit needs no storage.
  }
  return DEFAULT_PERSONA_KEY;
}

type StoredConfig = Partial<Record<keyof PersonaConfig, unknown>>;

const asConfig = (value: unknown) => (value ?? undefined) as StoredConfig | undefined;
const textOr = (value: unknown, fallback: string) => (typeof value === 'string' && value.trim()) || fallback;

function filled(stored: StoredConfig, fallback: string): PersonaConfig {
  const mode = MODES.find((known) => known === stored.mode) ?? 'both';
  const home = textOr(stored.home, fallback);
  const profile = mode === 'split' ? textOr(stored.profile, fallback) : home;
  return { mode, home, profile, archive: textOr(stored.archive, AUTO_PERSONA_KEY) };
}

/** Which figure stands in each place. Every place has one. */
export const loadPersonaConfig = async (): Promise<PersonaConfig> =>
  filled((await readPersonal(PERSONA_CONFIG_KEY, asConfig)) ?? {}, await loadPersonaKey());

export async function savePersonaConfig(changes: Partial<PersonaConfig>): Promise<PersonaConfig> {
  const former = await loadPersonaKey();
  const { value } = await changePersonal(PERSONA_CONFIG_KEY, asConfig, (stored = {}) =>
    filled({ ...filled(stored, former), ...changes }, DEFAULT_PERSONA_KEY),
  );
  void markStale([PERSONA_SLOTS]);
  return value;
}

/** Home and profile share a figure unless they are split; `filled` sees to that. */
export const personaKeyOf = (config: PersonaConfig, slot: PersonaSlot): string => config[slot];

export const personaVisibleIn = (mode: PersonaMode, slot: PersonaSlot): boolean =>
  slot === 'archive' || mode === 'both' || mode === 'split' || mode === slot;

export async function loadPersonaSlot(slot: PersonaSlot): Promise<{ key: string; visible: boolean }> {
  const config = await loadPersonaConfig();
  return { key: personaKeyOf(config, slot), visible: personaVisibleIn(config.mode, slot) };
}

/** The figure of a place, for its screen. */
export const personaSlot = (slot: PersonaSlot) =>
  openResource([PERSONA_SLOTS, slot], () => loadPersonaSlot(slot));
