import { isForGood } from '@/core/requests/isForGood';
import { markStale } from '@/core/requests/resource';
import { completeTask, POINTS } from '@/points/pointsApi';

import { feedTable } from './feedClient';
import { numberIn, type ZodererComment, type ZodererPost } from './feedRecords';

/** What came of a new row: when the backend took it by its own clock, or that it never will or was not reached. */
export type Written = { at: number } | 'refused' | 'unreached';

/** The id is made here: a row that comes twice, because its first answer got lost, is taken once. */
type NewRow = { id: string; created_at: number };

/** The backend's word for a row that it has. */
export const ALREADY_THERE = '23505';

/** Its words for a column that it lacks. */
const LACKS_COLUMN = ['PGRST204', '42703'];

/** `plain` is the same row for a backend that has no more than the columns of every message. */
export async function writeRow(table: `zoderer_${string}`, row: NewRow, plain?: NewRow): Promise<Written> {
  try {
    const rows = await feedTable(table);
    const { data, error, status } = await rows.insert(row).select('created_at').single();
    if (!error) return { at: numberIn(data.created_at, row.created_at) };
    if (error.code === ALREADY_THERE) return await findRow(table, row);
    if (plain && LACKS_COLUMN.includes(error.code)) return await writeRow(table, plain);
    return isForGood(status) ? 'refused' : 'unreached';
  } catch {
    return 'unreached';
  }
}

async function findRow(table: `zoderer_${string}`, { id }: NewRow): Promise<Written> {
  const rows = await feedTable(table);
  const { data } = await rows.select('created_at').eq('id', id).maybeSingle().throwOnError();
  return data ? { at: numberIn(data.created_at) } : 'unreached';
}

/** What all may read earns points. Nobody waits for them, and a day's first posts are all that bring any. */
export async function writePost(post: ZodererPost, authorId: string): Promise<Written> {
  const written = await writeRow('zoderer_posts', postRow(post, authorId));
  if (typeof written === 'object' && post.visibility !== 'private') {
    void completeTask('moment').then(
      () => markStale(POINTS),
      () => {},
    );
  }
  return written;
}

const postRow = (post: ZodererPost, authorId: string) => ({
  id: post.id,
  author_id: authorId,
  content: post.content,
  images: post.images,
  kind: post.kind,
  topic: post.topic,
  tags: post.tags,
  constitution: post.author.constitution,
  like_count: 0,
  comment_count: 0,
  share_count: 0,
  status: 'active',
  visibility: post.visibility,
  created_at: post.createdAt,
});

export const commentRow = (comment: ZodererComment, authorId: string) => ({
  id: comment.id,
  post_id: comment.postId,
  author_id: authorId,
  content: comment.content,
  reply_to: comment.replyTo,
  status: 'active',
  created_at: comment.createdAt,
});
