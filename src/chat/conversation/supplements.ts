import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import type { ChatMessage } from './chatMessage';
import type { Conversation } from './conversation';
import { storeMessages } from './conversationApi';
import type { Question } from './question';
import { say } from './say';

const NOTE = zh(
  '【补充内容综合解读】用户在你上一条分析的输出过程中又补充了内容（文字和/或照片）。请结合上下文以及你上一条已经输出的分析，把前后两次内容放在一起综合判断：1）若涉及多张照片，逐张观察并判断它们是否为同一部位、同一人、同一状态；2）明确说明前后结论是否一致；一致则给出印证，不一致则指出差异点并分析可能原因（光线、角度、时间先后、妆容、状态变化等）；3）最后给出综合后的最终结论与建议。不要重复输出上一条完整分析，直接在其基础上完成最终判断。',
);
const MOST_PHOTOS = 3;

/** What was said while an answer ran becomes one question, to be asked after it. */
export function takeSupplements(conversation: Conversation): Question | undefined {
  const { messages } = conversation.getState();
  const queued = messages.filter((message) => message.queued);
  if (!queued.length) return undefined;
  unqueue(conversation);
  // The question is put together for the assistant: the user's own words are stored by themselves.
  void storeMessages(conversation, queued);

  const text = queued
    .map(({ content }) => content)
    .filter(Boolean)
    .join('\n')
    .trim();
  return {
    content: text
      ? `${text}\n\n${tg('（以上内容是我在你上一条分析输出过程中补充的，请结合上文已完成的分析一起综合判断。）')}`
      : tg('请结合上文已完成的分析与我补充的内容，给出综合判断。'),
    own: queued.map(({ id }) => id),
    systemNote: tg(NOTE),
    skipUserPersist: true,
    extraImageKeys: photoKeysOf(messages).slice(-MOST_PHOTOS),
  };
}

/** Whoever ends an answer wants no other in its place. */
export function releaseSupplements(conversation: Conversation): void {
  if (!conversation.getState().messages.some(({ queued }) => queued)) return;
  unqueue(conversation);
  say(tg('已停止生成，补充内容未解读，可重新发送'));
}

const unqueue = (conversation: Conversation) =>
  conversation.rewrite((messages) =>
    messages.map((message) => (message.queued ? { ...message, queued: undefined } : message)),
  );

const photoKeysOf = (messages: readonly ChatMessage[]) =>
  messages.flatMap(({ imageKey, queued }) => (imageKey && !queued ? [imageKey] : []));
