import { readStored, writeStored } from '@/core/storage/kv';

/** The texts of one language that the AI translated for this user, by their source text. */
export type UserDict = Record<string, string>;

// One object a language, shared: `t` sees what a running fill adds.
const packs = new Map<string, UserDict>();

const keyOf = (tag: string) => `i18n.userdict.v1.${tag}`;

export async function loadUserDict(tag: string): Promise<UserDict> {
  if (!packs.has(tag)) {
    const stored = await readStored(keyOf(tag), asPack);
    // Another load or a fill may have come first.
    if (!packs.has(tag)) packs.set(tag, stored ?? {});
  }
  return peekUserDict(tag);
}

function asPack(value: unknown): UserDict | undefined {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return undefined;
  return Object.fromEntries(
    Object.entries(value).filter((entry): entry is [string, string] => typeof entry[1] === 'string'),
  );
}

export const peekUserDict = (tag: string): UserDict => packs.get(tag) ?? {};

export async function saveUserDict(tag: string, pack: UserDict): Promise<void> {
  packs.set(tag, pack);
  await writeStored(keyOf(tag), pack);
}

const lastAskedKeyOf = (tag: string) => `i18n.lastasked.v1.${tag}`;

/** The text at which the last fill of a language ended: the next one goes on behind it. */
export const loadLastAsked = (tag: string): Promise<string | undefined> =>
  readStored(lastAskedKeyOf(tag), (value) => (typeof value === 'string' ? value : undefined));

export const saveLastAsked = (tag: string, source: string): Promise<boolean> =>
  writeStored(lastAskedKeyOf(tag), source);
