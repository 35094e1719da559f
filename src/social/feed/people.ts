import { fieldsOf } from '@/core/requests/replyFields';

import { feedTable, findMyProfileId, getMyProfileId } from './feedClient';
import { idIn, mapAuthor, numberIn, PERSON_COLUMNS, type ZodererAuthor } from './feedRecords';
import { ALREADY_THERE } from './feedRows';
import { keepLocal } from './keptRows';
import { localRead } from './localStore';

const PERSON = PERSON_COLUMNS.slice(1, -1);

/** Null for an id that nobody has. */
export async function fetchProfileById(profileId: string): Promise<ZodererAuthor | null> {
  const profiles = await feedTable('zoderer_profiles');
  const { data } = await profiles.select(PERSON).eq('id', profileId).maybeSingle().throwOnError();
  return data ? mapAuthor(data) : null;
}

type FollowColumn = 'follower_id' | 'followee_id';

/** The people on the other side of somebody's follows. */
export async function readFollows(column: FollowColumn, profileId: string): Promise<string[]> {
  const other: FollowColumn = column === 'follower_id' ? 'followee_id' : 'follower_id';
  const follows = await feedTable('zoderer_follows');
  const { data } = await follows.select(other).eq(column, profileId).throwOnError();
  return data.map((row) => idIn((row as Record<string, unknown>)[other]));
}

export type FollowKind = 'following' | 'followers' | 'mutual';

export async function fetchFollowList(profileId: string, kind: FollowKind): Promise<ZodererAuthor[]> {
  const people = kind === 'mutual' ? await readMutual(profileId) : await readOneWay(profileId, kind);
  return people.map(mapAuthor).filter(({ id }) => id);
}

async function readOneWay(profileId: string, kind: 'following' | 'followers'): Promise<unknown[]> {
  const [person, column] = kind === 'following' ? ['followee', 'follower_id'] : ['follower', 'followee_id'];
  const follows = await feedTable('zoderer_follows');
  const { data } = await follows
    .select(`${person}:zoderer_profiles!zoderer_follows_${person}_id_fkey${PERSON_COLUMNS}`)
    .eq(column, profileId)
    .throwOnError();
  return data.map((row) => fieldsOf(row)[person]);
}

async function readMutual(profileId: string): Promise<unknown[]> {
  const [followees, followers] = await Promise.all([
    readFollows('follower_id', profileId),
    readFollows('followee_id', profileId),
  ]);
  const mutual = followers.filter((id) => followees.includes(id));
  if (mutual.length === 0) return [];
  const profiles = await feedTable('zoderer_profiles');
  const { data } = await profiles.select(PERSON).in('id', mutual).throwOnError();
  return data;
}

/** Whom the user follows. Rejects when that cannot be read: nobody becomes a stranger by a failed look. */
export async function fetchFollowingIds(): Promise<string[]> {
  const me = await findMyProfileId();
  const known = me ? await readFollows('follower_id', me) : [];
  return [...new Set([...known, ...(await localRead('follows'))])];
}

/** Takes the state before the tap and gives the one after it. */
export async function toggleFollow(profileId: string, following: boolean): Promise<boolean> {
  const me = await getMyProfileId();
  if (!me || profileId.startsWith('seed-')) {
    await keepLocal('follows', (ids) =>
      following ? ids.filter((id) => id !== profileId) : [...ids, profileId],
    );
    return !following;
  }
  const follows = await feedTable('zoderer_follows');
  const pair = { follower_id: me, followee_id: profileId };
  const { error } = following
    ? await follows.delete().match(pair)
    : await follows.insert({ ...pair, created_at: Date.now() });
  if (error && error.code !== ALREADY_THERE) throw error;
  return !following;
}

export interface ProfileStats {
  likesGot: number;
  following: number;
  followers: number;
  mutual: number;
  postCount: number;
}

export async function fetchProfileStats(profileId: string, includePrivate = false): Promise<ProfileStats> {
  const visible = ['public', ...(includePrivate ? ['private'] : [])].map((one) => `visibility.eq.${one}`);
  const countPosts = async () => {
    const posts = await feedTable('zoderer_posts');
    const { count } = await posts
      .select('*', { count: 'exact', head: true })
      .eq('author_id', profileId)
      .eq('status', 'active')
      .or([...visible, 'visibility.is.null'].join())
      .throwOnError();
    return count ?? 0;
  };
  const countLikes = async (table: 'zoderer_posts' | 'zoderer_comments') => {
    const rows = await feedTable(table);
    const { data } = await rows.select('like_count').eq('author_id', profileId).throwOnError();
    return data.reduce((sum, { like_count }) => sum + numberIn(like_count), 0);
  };
  const [postCount, likesOfPosts, likesOfComments, followees, followers] = await Promise.all([
    countPosts(),
    countLikes('zoderer_posts'),
    countLikes('zoderer_comments'),
    readFollows('follower_id', profileId),
    readFollows('followee_id', profileId),
  ]);
  return {
    likesGot: likesOfPosts + likesOfComments,
    following: followees.length,
    followers: followers.length,
    mutual: followees.filter((id) => followers.includes(id)).length,
    postCount,
  };
}

const LOOKED_AT = 300;
const SIMULATED_ACCOUNT = '00000000-';

/** Members to follow whom the user does not follow yet. */
export async function fetchSuggestedPeers(count = 12): Promise<ZodererAuthor[]> {
  const me = await findMyProfileId();
  const profiles = await feedTable('zoderer_profiles');
  const { data } = await profiles
    .select('id, nickname, avatar_url, constitution, user_id')
    .limit(LOOKED_AT)
    .throwOnError();
  const known = new Set([me, ...(await fetchFollowingIds())]);
  return data
    .filter(({ user_id }) => idIn(user_id).startsWith(SIMULATED_ACCOUNT))
    .map(mapAuthor)
    .filter(({ id }) => !known.has(id))
    .slice(0, count);
}
