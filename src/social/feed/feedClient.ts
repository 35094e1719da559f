import type { Session } from '@supabase/supabase-js';

import { initSupabase } from '@/core/session/authClient';
import { currentPerson } from '@/core/session/person';

import { idIn, NAMELESS } from './feedRecords';

export const feedTable = async (name: `zoderer_${string}`) => (await initSupabase()).from(name);

async function readSession(): Promise<Session | null> {
  try {
    return (await (await initSupabase()).auth.getSession()).data.session;
  } catch {
    // Who cannot be known is treated like a guest: reading works without a session.
    return null;
  }
}

/**
 * The account's id: not the one by which the community knows the user. The client forgets who is there while it cannot
 * renew their login.
 */
export const myId = async (): Promise<string | undefined> =>
  currentPerson().id ?? (await readSession())?.user.id;

/** The id under which the community knows the user; null when it does not, or cannot be asked. */
export const getMyProfileId = (): Promise<string | null> => findMyProfileId().catch(() => null);

/** Like `getMyProfileId`, but rejects when the community cannot be asked. */
export async function findMyProfileId(): Promise<string | null> {
  const userId = await myId();
  if (!userId) return null;
  const profiles = await feedTable('zoderer_profiles');
  const { data } = await profiles.select('id').eq('user_id', userId).maybeSingle().throwOnError();
  return idIn(data?.id) || null;
}

/** Brings the user into the community, or their name and constitution there up to date. */
export async function ensureProfile(nickname: string, constitution: string | null): Promise<string | null> {
  const userId = await myId();
  if (!userId) return null;
  const profile = { user_id: userId, nickname, constitution, updated_at: Date.now() };
  try {
    const profiles = await feedTable('zoderer_profiles');
    const { data } = await profiles
      .upsert(profile, { onConflict: 'user_id' })
      .select('id')
      .maybeSingle()
      .throwOnError();
    return idIn(data?.id) || null;
  } catch {
    return null;
  }
}

/** The user's id in the community, who joins it with this if need be. */
export async function myProfileId(nickname?: string, constitution?: string | null): Promise<string | null> {
  try {
    return (await findMyProfileId()) ?? (await ensureProfile(nickname || NAMELESS, constitution ?? null));
  } catch {
    // Taken for a newcomer while the backend is out of reach, somebody would lose the name that they have there.
    return null;
  }
}
