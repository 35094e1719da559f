import type { SupabaseClient } from '@supabase/supabase-js';

import { initSupabase } from '@/core/session/authClient';
import { zh } from '@/i18n/zh';

import { feedTable, findMyProfileId, myId } from './feedClient';
import {
  idIn,
  mapPost,
  numberIn,
  PERSON_COLUMNS,
  ZODERER_PAGE_SIZE,
  type FeedPage,
  type PlaceNames,
  type ZodererPost,
  type ZodererTopic,
} from './feedRecords';
import { readFresh } from './keptRows';
import { localRead } from './localStore';
import { readFollows } from './people';

export type FeedTab = 'recommend' | 'follow' | 'same' | 'topic' | 'mark' | 'place';

export interface FeedOptions {
  page?: number;
  topic?: string;
  myConstitution?: string;
  place?: PlaceNames | null;
}

const PUBLIC = 'visibility.eq.public,visibility.is.null';
const NOTHING: FeedPage = { posts: [], hasMore: false, source: 'cloud' };

type PostQuery = ReturnType<typeof selectPosts>;

/** Not asynchronous: waiting for a query sends it. */
const selectPosts = (client: SupabaseClient) =>
  client
    .from('zoderer_posts')
    .select(`*, author:zoderer_profiles!zoderer_posts_author_id_fkey${PERSON_COLUMNS}`)
    .eq('status', 'active');

async function readPosts(narrow: (query: PostQuery) => PostQuery): Promise<ZodererPost[]> {
  const { data } = await narrow(selectPosts(await initSupabase())).throwOnError();
  const liked = await likedAmong('post_id', data);
  return data.map((row) => mapPost(row, liked));
}

/** Which of these rows the user likes. */
export async function likedAmong(column: 'post_id' | 'comment_id', rows: unknown[]): Promise<Set<string>> {
  const userId = rows.length > 0 && (await myId());
  if (!userId) return new Set();
  const ids = rows.map((row) => (row as { id: unknown }).id);
  const likes = await feedTable('zoderer_likes');
  const { data } = await likes.select(column).eq('user_id', userId).in(column, ids);
  return new Set(data?.map((like) => idIn((like as Record<string, unknown>)[column])));
}

const rangeOf = (page: number): [from: number, to: number] => [
  page * ZODERER_PAGE_SIZE,
  (page + 1) * ZODERER_PAGE_SIZE - 1,
];

const readPage = (page: number, narrow: (query: PostQuery) => PostQuery) =>
  readPosts((query) =>
    narrow(query)
      .order('created_at', { ascending: false })
      .range(...rangeOf(page)),
  );

/** One page of a stream of the community, the newest posts first. */
export async function fetchFeed(tab: FeedTab, options: FeedOptions = {}): Promise<FeedPage> {
  const { page = 0, topic, myConstitution, place } = options;
  const places = [place?.town, place?.city].map((name) => name?.trim() ?? '').filter(Boolean);
  if (tab === 'place' && places.length === 0) return NOTHING;
  if (tab === 'same' && !myConstitution) return NOTHING;

  const read = async (): Promise<ZodererPost[] | undefined> => {
    const narrowed = (narrow: (query: PostQuery) => PostQuery = (query) => query) =>
      readPage(page, (query) => narrow(query.or(PUBLIC)));
    switch (tab) {
      case 'follow': {
        const followees = await readFollowees();
        return followees.length > 0 ? narrowed((query) => query.in('author_id', followees)) : undefined;
      }
      case 'same':
        return narrowed((query) => query.eq('constitution', myConstitution));
      case 'topic':
        return narrowed((query) => (topic ? query.eq('topic', topic) : query));
      case 'mark':
        return narrowed((query) => query.eq('kind', 'checkin'));
      case 'place': {
        for (const name of places) {
          const posts = await narrowed((query) => query.contains('tags', [name]));
          if (posts.length > 0) return posts;
        }
        return [];
      }
      default:
        return narrowed();
    }
  };

  const belongs = (post: ZodererPost) =>
    (tab !== 'topic' || !topic || post.topic === topic) &&
    (tab !== 'mark' || post.kind === 'checkin') &&
    (tab !== 'place' || post.tags.some((tag) => places.includes(tag)));
  try {
    const posts = await readFresh(read);
    if (!posts) return NOTHING;
    const isPublished = (post: ZodererPost) =>
      post.visibility === 'public' && (tab !== 'same' || post.author.constitution === myConstitution);
    const kept = page === 0 && tab !== 'follow' ? (await keptPosts(belongs)).filter(isPublished) : [];
    return cloudPage(posts, kept);
  } catch (error) {
    return localPage(await keptPosts(belongs), page, error);
  }
}

async function readFollowees(): Promise<string[]> {
  const me = await findMyProfileId();
  return me ? readFollows('follower_id', me) : [];
}

/** One page of what a person has posted; with `includePrivate` for their own eyes. */
export async function fetchAuthorPosts(
  authorId: string,
  page = 0,
  includePrivate = false,
): Promise<FeedPage> {
  const mayShow = (post: ZodererPost) =>
    post.author.id === authorId && (includePrivate || post.visibility !== 'private');
  try {
    const posts = await readFresh(() =>
      readPage(page, (query) => {
        const own = query.eq('author_id', authorId);
        return includePrivate ? own : own.or(PUBLIC);
      }),
    );
    return cloudPage(posts, page === 0 ? await keptPosts(mayShow) : []);
  } catch (error) {
    return localPage(await keptPosts(mayShow), page, error);
  }
}

/** One post by its id; null when it is gone or hidden. */
export async function fetchPostById(postId: string): Promise<ZodererPost | null> {
  const [kept] = await keptPosts((post) => post.id === postId);
  return kept ?? (await readPosts((query) => query.eq('id', postId)))[0] ?? null;
}

const keptPosts = async (belongs: (post: ZodererPost) => boolean) =>
  (await localRead('posts')).filter(belongs);

/** What still waits on the device stands among the rest. */
const cloudPage = (posts: ZodererPost[], kept: ZodererPost[]): FeedPage => ({
  posts: [...kept, ...posts].sort((a, b) => b.createdAt - a.createdAt),
  hasMore: posts.length === ZODERER_PAGE_SIZE,
  source: 'cloud',
});

/** What the device has while the backend is out of reach. Nothing at all is a failure, not an empty community. */
function localPage(kept: ZodererPost[], page: number, error: unknown): FeedPage {
  if (kept.length === 0) throw error;
  const [from, to] = rangeOf(page);
  return { posts: kept.slice(from, to + 1), hasMore: to + 1 < kept.length, source: 'local' };
}

const topic = (id: string, name: string, desc: string, kind: string): ZodererTopic => ({
  id,
  name,
  desc,
  postCount: 0,
  kind,
});

const BUILT_IN_TOPICS: ZodererTopic[] = [
  topic('t-solar', zh('今日五运六气'), zh('天时参合：岁运、司天在泉与当日起居建议'), 'solar'),
  topic('t-checkin', zh('养生打卡'), zh('八段锦、喝水、艾灸、作息——今日功课'), 'checkin'),
  topic('t-plan', zh('方案执行'), zh('食谱、穿搭、五音疗疾、经络跟练的执行记录'), 'plan'),
  topic('t-diag', zh('辨证分享'), zh('四诊合参与五行气质分型辨析心得'), 'diagnosis'),
  topic('t-help', zh('问诊求助'), zh('把身体的小信号说给同气相求的人听'), 'help'),
];

const MOST_TOPICS = 30;

export async function fetchTopics(): Promise<ZodererTopic[]> {
  try {
    const topics = await feedTable('zoderer_topics');
    const { data } = await topics
      .select('*')
      .order('post_count', { ascending: false })
      .limit(MOST_TOPICS)
      .throwOnError();
    return data.length > 0 ? data.map(mapTopic) : BUILT_IN_TOPICS;
  } catch {
    return BUILT_IN_TOPICS;
  }
}

const mapTopic = (row: Record<string, unknown>): ZodererTopic => ({
  id: idIn(row.id),
  name: String(row.name ?? ''),
  desc: String(row.desc ?? ''),
  postCount: numberIn(row.post_count),
  kind: String(row.kind ?? 'all'),
});
