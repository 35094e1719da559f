import type { User } from '@supabase/supabase-js';

import { initSupabase } from '@/core/session/authClient';
import { zh } from '@/i18n/zh';

const MEMO_TOPIC = '修心感悟';

/** Claims that nobody may publish. */
const BANNED =
  /治愈|根治|抗癌|特效药|神医|包治|百分百有效|保证有效|取代药物|停药|偏方治|神药|仙丹|壮阳|减肥药/;

/** A memo that cannot be kept as it is; the message tells the user why. */
export class MemoRefusal extends Error {
  override name = 'MemoRefusal';
}

type Memo = { text: string; /** The kind in the user's language. */ tag: string; isPublic: boolean };
type Poster = { user: User | null; /** Stands for a name that is not known. */ fallbackName: string };

/** Keeps a memo on the user's page of the community and resolves to its id there. */
export async function saveMemo({ text, tag, isPublic }: Memo, poster: Poster): Promise<string> {
  if (BANNED.test(text)) throw new MemoRefusal(zh('内容含有违规或医疗宣称词汇，请调整后重试'));
  const author = (await fetchMyProfileId(poster.user)) ?? (await createProfile(poster));
  if (!author) throw new MemoRefusal(zh('请先登录后再存入气场'));
  const client = await initSupabase();
  const { data } = await client
    .from('zoderer_posts')
    .insert({
      author_id: author,
      content: text,
      images: [],
      kind: 'chat',
      topic: MEMO_TOPIC,
      tags: ['快速记忆', tag],
      constitution: poster.user?.user_metadata.constitution ?? null,
      like_count: 0,
      comment_count: 0,
      share_count: 0,
      status: 'active',
      visibility: isPublic ? 'public' : 'private',
      created_at: Date.now(),
    })
    .select('id')
    .single()
    .throwOnError();
  return String(data.id);
}

export async function publishMemo(id: string): Promise<void> {
  const client = await initSupabase();
  await client.from('zoderer_posts').update({ visibility: 'public' }).eq('id', id).throwOnError();
}

/** What the community calls the user, who may not have been there yet. */
export async function fetchMyProfileId(user: User | null): Promise<string | undefined> {
  if (!user) return undefined;
  const client = await initSupabase();
  const { data } = await client
    .from('zoderer_profiles')
    .select('id')
    .eq('user_id', user.id)
    .maybeSingle()
    // Taken for a new user, somebody would lose the name that they have there.
    .throwOnError();
  return data?.id;
}

async function createProfile({ user, fallbackName }: Poster): Promise<string | undefined> {
  if (!user) return undefined;
  const { nickname, constitution = null } = user.user_metadata;
  const client = await initSupabase();
  const { data } = await client
    .from('zoderer_profiles')
    .upsert(
      {
        user_id: user.id,
        nickname: nickname || user.email?.split('@')[0] || fallbackName,
        constitution,
        updated_at: Date.now(),
      },
      { onConflict: 'user_id' },
    )
    .select('id')
    .maybeSingle();
  return data?.id;
}
