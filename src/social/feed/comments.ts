import { fieldsOf } from '@/core/requests/replyFields';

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
import { currentIdOf, isLocalId, keepLocal, readFresh } from './keptRows';
import { localRead, nextMoment } from './localStore';
import { authorOf } from './publishing';

/** Answers a post, or somebody below it; null when the text may not be published. */
export async function postComment(
  postId: string,
  text: string,
  me: ZodererIdentity,
  replyTarget?: { id: string; nickname: string } | null,
): Promise<ZodererComment | null> {
  const content = sanitizeContent(text);
  if (content === null) return null;
  const profileId = await myProfileId(me.nickname, me.constitution);
  const createdAt = nextMoment();
  const comment: ZodererComment = {
    id: `local-c-${createdAt}`,
    postId: currentIdOf(postId),
    author: authorOf(profileId ?? me.id, me),
    content,
    replyTo: replyTarget?.id ?? null,
    replyToNickname: replyTarget?.nickname ?? null,
    likeCount: 0,
    likedByMe: false,
    createdAt,
  };
  const canSend = profileId && !isLocalId(comment.postId);
  const written = canSend ? await writeRow('zoderer_comments', commentRow(comment, profileId)) : 'unreached';
  if (written === 'refused') return null;
  if (written !== 'unreached') return { ...comment, id: written.id };
  await keepLocal(`comments.${comment.postId}`, (comments) => [...comments, comment]);
  return comment;
}

/** All comments of a post, the oldest first. */
export async function fetchComments(postId: string): Promise<ZodererComment[]> {
  const known = await readFresh(() => readComments(currentIdOf(postId))).catch(() => []);
  return [...known, ...(await localRead(`comments.${currentIdOf(postId)}`))];
}

async function readComments(postId: string): Promise<ZodererComment[]> {
  if (isLocalId(postId)) return [];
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
