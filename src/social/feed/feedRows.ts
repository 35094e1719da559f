import { feedTable } from './feedClient';
import { idIn, type ZodererComment, type ZodererPost } from './feedRecords';

/** What came of a new row: its id, or whether the backend will never take it or was not reached. */
export type Written = { id: string } | 'refused' | 'unreached';

type NewRow = { created_at: number; author_id?: string; sender_id?: string };

const LATER = [401, 408, 429];
const ALREADY_THERE = '23505';

export async function writeRow(table: `zoderer_${string}`, row: NewRow): Promise<Written> {
  try {
    const rows = await feedTable(table);
    const { data, error, status } = await rows.insert(row).select('id').single();
    if (!error && data?.id) return { id: idIn(data.id) };
    // It had arrived, and only the answer was lost.
    if (error?.code === ALREADY_THERE) return await findRow(table, row);
    return status >= 400 && status < 500 && !LATER.includes(status) ? 'refused' : 'unreached';
  } catch {
    return 'unreached';
  }
}

async function findRow(table: `zoderer_${string}`, row: NewRow): Promise<Written> {
  const column = row.author_id ? 'author_id' : 'sender_id';
  const rows = await feedTable(table);
  const { data } = await rows
    .select('id')
    .eq(column, row[column])
    .eq('created_at', row.created_at)
    .limit(1)
    .throwOnError();
  return data[0] ? { id: idIn(data[0].id) } : 'refused';
}

export const postRow = (post: ZodererPost, authorId: string) => ({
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
  post_id: comment.postId,
  author_id: authorId,
  content: comment.content,
  reply_to: comment.replyTo,
  status: 'active',
  created_at: comment.createdAt,
});
