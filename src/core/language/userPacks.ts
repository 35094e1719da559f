import { kv, readStored, writeStored } from '@/core/storage/kv';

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

export async function clearUserDict(tag: string): Promise<void> {
  packs.set(tag, {});
  // What could not be removed is written over by the next fill.
  await kv.remove(keyOf(tag)).catch(() => {});
}
