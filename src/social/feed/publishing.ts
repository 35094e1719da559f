import { randomUuid } from '@/core/storage/randomUuid';

import { sanitizeContent, validatePublish, type PublishRefusal } from './contentRules';
import { feedTable, myId, myProfileId } from './feedClient';
import {
  MEMO_TOPIC,
  NAMELESS,
  type PlaceNames,
  type PostVisibility,
  type ZodererAuthor,
  type ZodererIdentity,
  type ZodererPost,
  type ZodererPostKind,
} from './feedRecords';
import { writePost } from './feedRows';
import { keepLocal, sendKept } from './keptRows';
import { isPostKept, localWrite, nextMoment } from './localStore';

export interface PostDraft {
  content: string;
  /** Addresses of pictures that are uploaded already. */
  images: string[];
  kind: ZodererPostKind;
  topic?: string | null;
  tags?: string[];
  place?: PlaceNames | null;
  visibility?: PostVisibility;
}

export type PublishFailure = PublishRefusal | 'banned' | 'no-profile' | 'not-kept';

export type PublishResult =
  /** "local": the device keeps it until the backend answers again. */
  { ok: true; post: ZodererPost; source: 'cloud' | 'local' } | { ok: false; reason: PublishFailure };

const placeNames = ({ town, city }: PlaceNames = {}): string[] =>
  [town, city].map((name) => name?.trim() ?? '').filter(Boolean);

export const authorOf = (id: string, me: ZodererIdentity): ZodererAuthor => ({
  id,
  nickname: me.nickname || NAMELESS,
  avatarUrl: me.avatarUrl ?? null,
  constitution: me.constitution ?? null,
});

export async function publishPost(draft: PostDraft, me: ZodererIdentity): Promise<PublishResult> {
  const reason = validatePublish(draft);
  if (reason) return { ok: false, reason };
  const content = sanitizeContent(draft.content);
  if (content === null) return { ok: false, reason: 'banned' };
  const profileId = await myProfileId(me.nickname, me.constitution);
  if (!profileId) return { ok: false, reason: 'no-profile' };

  const { tags = [], place } = draft;
  const post: ZodererPost = {
    id: randomUuid(),
    author: authorOf(profileId, me),
    content,
    images: draft.images,
    kind: draft.kind,
    topic: draft.topic ?? null,
    // In a city without districts both names of the place are one.
    tags: [...new Set([...tags, ...placeNames(place ?? undefined)])],
    likeCount: 0,
    commentCount: 0,
    shareCount: 0,
    likedByMe: false,
    createdAt: nextMoment(),
    visibility: draft.visibility === 'private' ? 'private' : 'public',
  };
  const written = await writePost(post, profileId);
  if (written === 'refused') return { ok: false, reason: 'banned' };
  if (written !== 'unreached') return { ok: true, post: { ...post, createdAt: written.at }, source: 'cloud' };
  const kept: ZodererPost = { ...post, delivery: 'waiting' };
  try {
    await keepLocal('posts', (posts) => [kept, ...posts]);
  } catch {
    return { ok: false, reason: 'not-kept' };
  }
  return { ok: true, post: kept, source: 'local' };
}

export interface MarkToShare {
  taskId?: string;
  taskName?: string;
  meridian?: string;
  timeRange?: string;
  note?: string;
  imageUrls?: string[];
}

/** Publishes a task of the cultivation calendar that was done. */
export async function shareMarkToZoderer(mark: MarkToShare, me: ZodererIdentity): Promise<PublishResult> {
  const { taskName, meridian, timeRange, note, imageUrls = [] } = mark;
  const lines = [
    `【养生印记】${taskName ?? '今日功课'}`,
    [meridian, timeRange].filter(Boolean).join(' · '),
    note?.trim() || '完成今日养生功课，留印记为证。',
  ];
  const content = sanitizeContent(lines.filter(Boolean).join('\n'));
  if (content === null) return { ok: false, reason: 'banned' };
  const tags = ['养生印记', taskName ?? '打卡'];
  return publishPost({ content, images: imageUrls, kind: 'checkin', topic: '养生打卡', tags }, me);
}

export interface Memo {
  text: string;
  tags?: string[];
  /** Only the user sees it, unless it is public. */
  visibility?: PostVisibility;
}

const MOST_MEMO_TAGS = 5;

/** Keeps a note to oneself on the user's page of the community. */
export function saveMemoToZoderer(memo: Memo, me: ZodererIdentity): Promise<PublishResult> {
  const { text, tags = [], visibility } = memo;
  return publishPost(
    {
      content: text,
      images: [],
      kind: 'chat',
      topic: MEMO_TOPIC,
      tags: ['快速记忆', ...tags].filter(Boolean).slice(0, MOST_MEMO_TAGS),
      visibility: visibility === 'public' ? 'public' : 'private',
    },
    me,
  );
}

export const publishMemoToFeed = (postId: string): Promise<boolean> => setPostVisibility(postId, 'public');

/** Resolves to whether it holds now; what the device still keeps is public only once the backend has it. */
export async function setPostVisibility(postId: string, visibility: PostVisibility): Promise<boolean> {
  if (await isPostKept(postId)) {
    await localWrite('posts', (posts) =>
      posts.map((post) => (post.id === postId ? { ...post, visibility } : post)),
    );
    if (visibility === 'private') return true;
    await sendKept();
    if (await isPostKept(postId)) return false;
  }
  if (!(await myId())) return false;
  try {
    const posts = await feedTable('zoderer_posts');
    await posts.update({ visibility }).eq('id', postId).throwOnError();
    return true;
  } catch {
    return false;
  }
}

const LONGEST_REASON = 200;

/** Tells the community's keepers of something that should not be there. A guest cannot: false. */
export async function reportContent(report: { type: string; id: string; reason: string }): Promise<boolean> {
  const reporter = await myId();
  if (!reporter) return false;
  const row = {
    reporter_id: reporter,
    target_type: report.type,
    target_id: report.id,
    reason: report.reason.slice(0, LONGEST_REASON),
    created_at: Date.now(),
  };
  await (await feedTable('zoderer_reports')).insert(row).throwOnError();
  return true;
}
