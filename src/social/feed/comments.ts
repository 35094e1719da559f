import { fieldsOf } from '@/core/requests/replyFields';
import { randomUuid } from '@/core/storage/randomUuid';

import { sanitizeContent } from './contentRules';
import { feedTable, myProfileId } from './feedClient';
import {
  idIn,
  mapAuthor,
  numberIn,
  PERSON_COLUMNS,
  type ZodererComment,
  type ZodererIdentity,
} from './feedRecords';
import { likedAmong } from './feedPages';
import { commentRow, writeRow } from './feedRows';
import { keepLocal, readFresh } from './keptRows';
import { isPostKept, localRead, nextMoment } from './localStore';
import { authorOf, type PublishFailure } from './publishing';

/** Answers a post, or somebody below it; else tells why that cannot be. */
export async function postComment(
  postId: string,
  text: string,
  me: ZodererIdentity,
  replyTarget?: { id: string; nickname: string } | null,
): Promise<ZodererComment | PublishFailure> {
  const content = sanitizeContent(text);
  if (content === null) return 'banned';
  const profileId = await myProfileId(me.nickname, me.constitution);
  const comment: ZodererComment = {
    id: randomUuid(),
    postId,
    author: authorOf(profileId ?? me.id, me),
    content,
    replyTo: replyTarget?.id ?? null,
    replyToNickname: replyTarget?.nickname ?? null,
    likeCount: 0,
    likedByMe: false,
    createdAt: nextMoment(),
  };
  const canSend = profileId && !(await isPostKept(postId));
  const written = canSend ? await writeRow('zoderer_comments', commentRow(comment, profileId)) : 'unreached';
  if (written === 'refused') return 'banned';
  if (written !== 'unreached') return { ...comment, createdAt: written.at };
  const kept: ZodererComment = { ...comment, delivery: 'waiting' };
  try {
    await keepLocal(`comments.${postId}`, (comments) => [...comments, kept]);
  } catch {
    return 'not-kept';
  }
  return kept;
}

/** All comments of a post, the oldest first. */
export async function fetchComments(postId: string): Promise<ZodererComment[]> {
  const known = await readFresh(() => readComments(postId));
  return [...known, ...(await localRead(`comments.${postId}`))];
}

async function readComments(postId: string): Promise<ZodererComment[]> {
  const comments = await feedTable('zoderer_comments');
  const { data } = await comments
    .select(
      `*, author:zoderer_profiles!zoderer_comments_author_id_fkey${PERSON_COLUMNS}, reply:zoderer_profiles!zoderer_comments_reply_to_fkey(nickname)`,
    )
    .eq('post_id', postId)
    .eq('status', 'active')
    .order('created_at', { ascending: true })
    .throwOnError();
  const liked = await likedAmong('comment_id', data);
  return data.map((row: Record<string, unknown>) => {
    const id = idIn(row.id);
    return {
      id,
      postId,
      author: mapAuthor(row.author),
      content: String(row.content ?? ''),
      replyTo: idIn(row.reply_to) || null,
      replyToNickname: idIn(fieldsOf(row.reply).nickname) || null,
      likeCount: numberIn(row.like_count),
      likedByMe: liked.has(id),
      createdAt: numberIn(row.created_at, Date.now()),
    };
  });
}
