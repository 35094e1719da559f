import { alarmIn } from '@/hearing/danger/alarmIn';
import type { ChatFileRef, ChatImageRef } from '@/core/navigation/chatRoute';
import type { SpokenMessage } from '@/core/voice/transcription';
import { detectPlanIntent } from '@/cultivation/plan/planIntent';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';

import { sendInTurn, sendMessage, stopAnswer } from './answering';
import { attachedOf } from './attachedOf';
import type { ChatMessage } from './chatMessage';
import type { Conversation } from './conversation';
import { nextMsgId } from './messageIds';
import { startParallelTask } from './parallelTasks';
import type { Question } from './question';
import { runPlanMessage } from './runPlanMessage';
import { say } from './say';

type Words = {
  text: string;
  images?: readonly ChatImageRef[];
  /** Stands with a picture that comes without words. */
  label?: string;
};

/** What the user has typed may ask for a plan, which agents make. */
export function sendTyped(conversation: Conversation, words: Words): void {
  const { text, images = [] } = words;
  if (!images.length && detectPlanIntent(text).hit) void runPlanMessage(conversation, text);
  else sendWords(conversation, words);
}

/** Puts what the user says into the list and has it answered. */
export function sendWords(conversation: Conversation, { text, images = [], label }: Words): void {
  const caption = label || tg('[图片]');
  const messages = [
    ...images.map((image) => photoMessageOf(image, caption)),
    ...(text ? [{ id: nextMsgId('user'), role: 'user', content: text } as const] : []),
  ];
  if (isNext(conversation, text)) return ask(conversation, messages);
  conversation.add(...messages.map((message) => ({ ...message, isBeside: true as const })));
  const imageUrls = images.map(({ url }) => url);
  void startParallelTask(conversation, questionIn(messages), imageUrls);
  say(tg('已交给后台智能体并行处理，不会打断当前回答'));
}

/** What is said while an answer is given waits for its end, or is worked on beside it; a cry for help ends it. */
function isNext(conversation: Conversation, text: string): boolean {
  if (alarmIn(text)?.isSure) stopAnswer(conversation);
  return !conversation.getState().answering;
}

function ask(conversation: Conversation, messages: readonly ChatMessage[]) {
  conversation.add(...messages);
  void sendMessage(conversation, questionIn(messages));
}

const questionIn = ([first, ...rest]: readonly ChatMessage[]): Question => ({
  content: (rest.at(-1) ?? first).content,
  own: [first, ...rest].map(({ id }) => id),
  attached: attachedOf(first),
  extraImageKeys: rest.flatMap(({ imageKey }) => imageKey ?? []),
});

const photoMessageOf = ({ url, key, isHuman }: ChatImageRef, caption: string): ChatMessage => ({
  id: nextMsgId('user-img'),
  role: 'user',
  content: caption,
  msgType: 'image',
  imageUrl: url,
  imageKey: key,
  isHuman,
});

/** What is said while an answer runs waits for its end: it is meant to be answered together with it. */
export function sendVoiceMessage(conversation: Conversation, { text, ...recording }: SpokenMessage): void {
  const message: ChatMessage = {
    id: nextMsgId('user'),
    role: 'user',
    content: text,
    msgType: 'voice',
    ...recording,
  };
  if (isNext(conversation, text)) return ask(conversation, [message]);
  conversation.add({ ...message, queued: true });
  say(tg('已收到，将在当前分析结束后一并综合解读'));
}

export const fileMessageOf = (file: ChatFileRef): ChatMessage => ({
  id: nextMsgId('user-file'),
  role: 'user',
  content: fileTitle(file.name),
  msgType: 'file',
  fileKey: file.key,
  fileUrl: file.url,
  fileName: file.name,
  fileSize: file.size,
  fileMime: file.mime,
  fileCategory: file.category,
});

export const fileTitle = (name: string) => tpl(tg, '[文件] {name}', { name });

/** Has a file answered whose message is in the list. Its upload may have outlasted the start of another answer. */
export function askAboutFile(conversation: Conversation, messageId: string, file: ChatFileRef): void {
  void sendInTurn(conversation, {
    content: fileTitle(file.name),
    own: [messageId],
    attached: attachedOf(fileMessageOf(file)),
    fileContext: file.textExcerpt,
  });
}
