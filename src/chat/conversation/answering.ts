import { SessionExpiredError } from '@/core/session/identityHeaders';
import { trackSignal } from '@/core/telemetry/signals';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';
import { termDirective } from '@/i18n/termForms';
import { tg } from '@/i18n/translate';

import { GO_ON, type ChatRequestMessage, type ChatStreamRequest } from '../stream/chatRequest';
import { looksCutOff } from '../stream/endsTerminal';
import type { StreamNews } from '../stream/readFrame';
import { requestMessagesOf, type Question } from '../stream/requestMessages';
import { streamOnce } from '../stream/streamOnce';

import type { ChatMessage } from './chatMessage';
import type { Conversation } from './conversation';
import { storeMessages } from './conversationApi';
import { grantWish } from './grantWish';
import { nextMsgId, serverIdOf } from './messageIds';
import { openInTurn, until } from './openInTurn';
import { releaseSupplements, takeSupplements } from './supplements';

const MOST_CONTINUATIONS = 2;

/** Has the assistant answer, one question at a time. The user's own messages are in the list already. */
export async function sendMessage(conversation: Conversation, question: Question): Promise<void> {
  const { answering, asker } = conversation.getState();
  if (!question.content.trim() || answering) return;
  trackSignal('chat_message', { text: question.content.slice(0, 120) }, asker.token);
  trackSignal('active_time', { hour: new Date().getHours() }, asker.token);
  // Its failures are told in its own words.
  void grantWish(conversation, question.content);
  await answer(conversation, question);
}

/** In these an answer is being given, though their screen may have closed. */
const underway = new Set<Conversation>();

/** Whoever comes back to a conversation finds its answer still growing. */
export const conversationUnderway = (id: string | undefined): Conversation | undefined =>
  [...underway].find((conversation) => !!id && conversation.getState().id === id);

/** What is said meanwhile is answered after it. */
async function answer(conversation: Conversation, question: Question): Promise<void> {
  const { messages: list } = conversation.getState();
  const end = new AbortController();
  const answerId = nextMsgId('assistant');
  conversation.setState({ answering: { id: answerId, end } });
  conversation.add({ id: answerId, role: 'assistant', content: '' });
  underway.add(conversation);
  const asked = await withPhotosStored(conversation, question);
  await giveAnswer(conversation, { answerId, question: asked, list, signal: end.signal });
  if (end.signal.aborted) return;
  underway.delete(conversation);
  const more = takeSupplements(conversation);
  conversation.setState({ answering: undefined });
  if (more) await sendMessage(conversation, more);
}

/** With a question the server keeps one photo; where there are more, each is stored as the message that it is. */
async function withPhotosStored(conversation: Conversation, question: Question): Promise<Question> {
  const { own, extraImageKeys, skipUserPersist } = question;
  if (!extraImageKeys?.length || skipUserPersist) return question;
  const said = conversation.getState().messages.filter(({ id }) => own.includes(id));
  return (await storeMessages(conversation, said)) ? { ...question, skipUserPersist: true } : question;
}

/** Asks once the running answer is over. */
export async function sendInTurn(conversation: Conversation, question: Question): Promise<void> {
  while (conversation.getState().answering) await until(conversation, ({ answering }) => !answering);
  await sendMessage(conversation, question);
}

/** Asks once more what an answer failed on. */
export function askAgain(conversation: Conversation, { id, unanswered }: ChatMessage): void {
  if (!unanswered || conversation.getState().answering) return;
  const { messages } = conversation.getState();
  const isStored = messages.some((message) => unanswered.own.includes(message.id) && serverIdOf(message));
  conversation.remove(id);
  void answer(conversation, isStored ? { ...unanswered, skipUserPersist: true } : unanswered);
}

/** Ends the running answer. What has been said of it stays. */
export function stopAnswer(conversation: Conversation): void {
  conversation.getState().answering?.end.abort();
  underway.delete(conversation);
  conversation.setState({ answering: undefined });
  conversation.rewrite((messages) => messages.filter((message) => !isUnbegun(message)));
  releaseSupplements(conversation);
}

/** An answer of which nothing has arrived. Cards have no words either, but they are of a kind of their own. */
export const isUnbegun = ({ role, content, blocks, msgType = 'text' }: ChatMessage): boolean =>
  role === 'assistant' && msgType === 'text' && content === '' && !blocks?.length;

type Answer = { answerId: string; question: Question; list: readonly ChatMessage[]; signal: AbortSignal };

async function giveAnswer(conversation: Conversation, { answerId, question, list, signal }: Answer) {
  const lang = getRuntimeLanguage();
  const asked = requestMessagesOf({ question, list, lang });
  const hear = hearingOf(conversation, { answerId, question });
  let messages: readonly ChatRequestMessage[] = asked;
  let said = '';

  try {
    for (let round = 0; round <= MOST_CONTINUATIONS; round += 1) {
      await openInTurn(conversation, () =>
        streamOnce(requestOf(conversation, { question, messages, lang }), {
          token: conversation.getState().asker.token,
          signal,
          onNews: (news) => {
            if (news.kind === 'text') said += news.text;
            hear(news);
          },
        }),
      );
      if (signal.aborted || !looksCutOff(said)) break;
      messages = [...asked, { role: 'assistant', content: said }, { role: 'user', content: tg(GO_ON) }];
    }
    conversation.patch(answerId, (given) => (isUnbegun(given) ? failed(question) : {}));
  } catch (error) {
    // What has arrived stands for itself.
    conversation.patch(answerId, (given) => (isUnbegun(given) ? failed(question, error) : {}));
  }
  conversation.patch(answerId, { generatingBlocks: undefined });
}

const failed = (question: Question, error?: unknown): Partial<ChatMessage> => ({
  content: tg(error instanceof SessionExpiredError ? error.message : '抱歉，回复出现问题，请重试。'),
  unanswered: question,
});

type Asking = { question: Question; messages: readonly ChatRequestMessage[]; lang: string };

function requestOf(conversation: Conversation, { question, messages, lang }: Asking): ChatStreamRequest {
  const { id, asker } = conversation.getState();
  const { extraImageKeys, skipUserPersist, fileContext } = question;
  return {
    messages,
    profile: asker.profile,
    ...(id && { conversationId: id }),
    lang,
    aiSystemHint: termDirective(lang),
    ...(extraImageKeys?.length && { extraImageKeys }),
    ...(skipUserPersist && { skipUserPersist }),
    ...(fileContext && { fileContext }),
  };
}

/** What the news of an answer does to the conversation. */
export function hearingOf(
  conversation: Conversation,
  { answerId, question }: Pick<Answer, 'answerId' | 'question'>,
) {
  return (news: StreamNews) => {
    switch (news.kind) {
      case 'stored':
        conversation.setState({ id: news.conversationId });
        return conversation.nameMessage(question.own.at(-1), news.userMessageId);
      case 'answer-stored':
        return conversation.nameMessage(answerId, news.assistantMessageId);
      case 'blocks-announced':
        return conversation.patch(answerId, { generatingBlocks: true });
      case 'blocks':
        return conversation.patch(answerId, { blocks: news.blocks, generatingBlocks: undefined });
      case 'text':
        return conversation.patch(answerId, ({ content }) => ({ content: content + news.text }));
    }
  };
}
