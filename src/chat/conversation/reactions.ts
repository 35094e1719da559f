import { showAlert } from '@/core/dialogs/showAlert';
import { callServer, isRefused } from '@/core/requests/callServer';
import { reportSignal } from '@/core/telemetry/signals';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import type { ChatMessage } from './chatMessage';
import type { Conversation } from './conversation';
import { serverIdOf } from './messageIds';
import { say } from './say';

type Verdict = 'liked' | 'disliked';

const WORDS = zh({
  liked: { set: '已反馈「有用」，澄岚将持续进化', other: 'disliked' },
  disliked: { set: '已记下：这条没有用', other: 'liked' },
} satisfies Record<Verdict, { set: string; other: Verdict }>);

export async function judgeAnswer(
  conversation: Conversation,
  message: ChatMessage,
  verdict: Verdict,
): Promise<void> {
  const isSet = !message[verdict];
  const { id: conversationId = '', asker } = conversation.getState();
  const { liked, disliked } = message;
  const { set, other } = WORDS[verdict];
  conversation.patch(message.id, { [verdict]: isSet, ...(isSet && { [other]: false }) });
  try {
    const messageId = message.serverId ?? message.id;
    const signal = { messageId, conversationId, verdict: isSet ? verdict : 'cancel' } as const;
    await reportSignal('answer_feedback', signal, asker.token);
    say(tg(isSet ? set : '已取消反馈'));
  } catch {
    conversation.patch(message.id, { liked, disliked });
    say(tg('反馈没有送达，请检查网络后重试'));
  }
}

export const toggleFavorite = (conversation: Conversation, message: ChatMessage): Promise<void> =>
  message.favorited ? forget(conversation, message) : keep(conversation, message);

type FavoriteCreateRequest =
  | { type: 'message'; payload: { content: string; messageId?: string; conversationId?: string } }
  | { type: 'chat'; conversationId: string };

type Favorite = { id?: string; existed?: boolean } | null;

/** Saves an answer or a conversation among the user's favourites. */
const saveFavorite = (body: FavoriteCreateRequest) => callServer<Favorite>('/favorites', { body });

async function keep(conversation: Conversation, message: ChatMessage) {
  const { id: conversationId } = conversation.getState();
  const payload = { content: message.content, messageId: serverIdOf(message), conversationId };
  try {
    const saved = await saveFavorite({ type: 'message', payload });
    conversation.patch(message.id, { favorited: true, favoriteId: saved?.id });
    say(tg(saved?.existed ? '该回答已在收藏中' : '已收藏到我的收藏'));
  } catch (error) {
    say(tg(isRefused(error) ? (error.reason ?? '收藏失败，请稍后重试') : '收藏失败，网络异常'));
  }
}

async function forget(conversation: Conversation, { id, favoriteId }: ChatMessage) {
  conversation.patch(id, { favorited: false, favoriteId: undefined });
  try {
    if (favoriteId) {
      await callServer(`/favorites/${encodeURIComponent(favoriteId)}`, { method: 'DELETE' });
    }
    say(tg('已取消收藏'));
  } catch (error) {
    console.error('Delete favorite error:', error);
    conversation.patch(id, { favorited: true, favoriteId });
    say(tg('取消收藏失败，请重试'));
  }
}

/** Saves the conversation as a whole. */
export async function favoriteConversation(conversation: Conversation): Promise<void> {
  const { id, asker } = conversation.getState();
  if (!asker.token) return;
  if (!id) return showAlert(tg('提示'), tg('发送一条消息后即可收藏本会话'));
  try {
    const saved = await saveFavorite({ type: 'chat', conversationId: id });
    say(tg(saved?.existed ? '该会话已在收藏中' : '已收藏到「我的收藏」'));
  } catch (error) {
    const reason = isRefused(error) ? (error.reason ?? tg('请稍后重试')) : tg('网络异常，请稍后重试');
    showAlert(tg('收藏失败'), reason);
  }
}
