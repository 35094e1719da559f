import { HEALTH_RECORDS } from '@/core/profiles/healthRecords';
import { NoReplyError } from '@/core/requests/exchange';
import { markStale } from '@/core/requests/resource';
import { SessionExpiredError } from '@/core/session/identityHeaders';
import { trackSignal } from '@/core/telemetry/signals';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';
import { termDirective } from '@/i18n/termForms';
import { tg } from '@/i18n/translate';

import { GO_ON, type ChatRequestMessage, type ChatStreamRequest } from '../stream/chatRequest';
import { looksCutOff } from '../stream/endsTerminal';
import type { StreamNews } from '../stream/readFrame';
import { requestMessagesOf } from '../stream/requestMessages';
import { streamOnce } from '../stream/streamOnce';

import type { ChatMessage } from './chatMessage';
import type { Conversation } from './conversation';
import { storeMessages } from './conversationApi';
import { grantWish } from './grantWish';
import { nextMsgId, serverIdOf } from './messageIds';
import { noteKept } from './noteKept';
import { openInTurn, until } from './openInTurn';
import type { Question } from './question';
import { givePlan } from './runPlanMessage';
import { releaseSupplements, takeSupplements } from './supplements';
import { tellOfAnswer } from './tellOfAnswer';
import { keepWaiting, stopWaiting } from './waitingQuestions';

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

/** `answerId` names the message in which it stands; a new one at the end, when there is none. */
async function answer(
  conversation: Conversation,
  question: Question,
  answerId = nextMsgId('assistant'),
): Promise<void> {
  conversation.putTasksAway();
  conversation.put({ id: answerId, role: 'assistant', content: '' });
  await speak(conversation, answerId, async (signal) => {
    if (!question.skipUserPersist) void keepWaiting(conversation, question);
    const asked = await withPhotosStored(conversation, question);
    await giveAnswer(conversation, { answerId, question: asked, signal });
  });
}

/** Lets one answer grow. What is said meanwhile is answered after it. */
async function speak(conversation: Conversation, id: string, give: (signal: AbortSignal) => Promise<void>) {
  const end = new AbortController();
  conversation.setState({ answering: { id, end } });
  await give(end.signal);
  if (end.signal.aborted) return;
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

/** Asks once more what an answer failed on, in its place. */
export async function askAgain(conversation: Conversation, { id, unanswered }: ChatMessage): Promise<void> {
  if (unanswered && !conversation.getState().answering) await askAbout(conversation, unanswered, id);
}

/** Has a question answered that is in the list, and is perhaps stored already. */
export async function askAbout(
  conversation: Conversation,
  question: Question,
  answerId?: string,
): Promise<void> {
  const { messages } = conversation.getState();
  const isStored = messages.some((message) => question.own.includes(message.id) && serverIdOf(message));
  const asked: Question = isStored ? { ...question, skipUserPersist: true } : question;
  await (question.wantsPlan ? givePlan : answer)(conversation, asked, answerId);
}

/** Lets an answer go on where the connection was lost. */
export async function goOn(
  conversation: Conversation,
  { id, brokenOff: question }: ChatMessage,
): Promise<void> {
  if (!question || conversation.getState().answering) return;
  conversation.patch(id, { brokenOff: undefined });
  await speak(conversation, id, (signal) => giveAnswer(conversation, { answerId: id, question, signal }));
}

/** Ends the running answer. What has been said of it stays. */
export function stopAnswer(conversation: Conversation): void {
  conversation.getState().answering?.end.abort();
  conversation.setState({ answering: undefined });
  conversation.rewrite((messages) => messages.filter((message) => !isUnbegun(message)));
  releaseSupplements(conversation);
}

/** An answer of which nothing has arrived. Cards have no words either, but they are of a kind of their own. */
export const isUnbegun = ({ role, content, blocks, msgType = 'text' }: ChatMessage): boolean =>
  role === 'assistant' && msgType === 'text' && content === '' && !blocks?.length;

type Answer = { answerId: string; question: Question; signal: AbortSignal };

async function giveAnswer(conversation: Conversation, { answerId, question, signal }: Answer) {
  const lang = getRuntimeLanguage();
  const { messages: all } = conversation.getState();
  const place = all.findIndex(({ id }) => id === answerId);
  const asked = requestMessagesOf({ question, list: all.slice(0, place), lang });
  const hear = hearingOf(conversation, { answerId, question });
  let said = all[place]?.content ?? '';

  try {
    for (let round = 0; round <= MOST_CONTINUATIONS; round += 1) {
      const messages: readonly ChatRequestMessage[] = said
        ? [...asked, { role: 'assistant', content: said }, { role: 'user', content: tg(GO_ON) }]
        : asked;
      await openInTurn(conversation, () =>
        streamOnce(requestOf(conversation, { question, messages, lang }), {
          token: conversation.getState().asker.token,
          signal,
          onNews: (news) => {
            if (news.kind === 'text') said += news.text;
            if (news.kind === 'stored') void stopWaiting(question);
            hear(news);
          },
        }),
      );
      if (signal.aborted || !looksCutOff(said)) break;
    }
    conversation.patch(answerId, (given) => (isUnbegun(given) ? failed(question) : {}));
  } catch (error) {
    if (!isOutOfReach(error)) void stopWaiting(question);
    conversation.patch(answerId, (given) =>
      isUnbegun(given) ? failed(question, error) : { brokenOff: question },
    );
  }
  // Whoever ends an answer does not want it later.
  if (signal.aborted) void stopWaiting(question);
  conversation.patch(answerId, { generatingBlocks: undefined });
}

/** Nobody took the question: there was no connection, nothing behind it, or the login had ended. */
const isOutOfReach = (error: unknown) =>
  error instanceof NoReplyError ||
  error instanceof SessionExpiredError ||
  (error instanceof Error && /^HTTP (401|5)/.test(error.message));

export const failed = (question: Question, error?: unknown): Partial<ChatMessage> => ({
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
        noteKept(conversation, news.conversationId);
        return conversation.nameMessage(question.own.at(-1), news.userMessageId);
      case 'answer-stored':
        void tellOfAnswer();
        return conversation.nameMessage(answerId, news.assistantMessageId);
      case 'blocks-announced':
        return conversation.patch(answerId, { generatingBlocks: true });
      case 'blocks':
        // The service has written into the archive what was said of somebody's health.
        if (news.blocks.some(({ type }) => type === 'health-note')) void markStale(HEALTH_RECORDS);
        return conversation.patch(answerId, { blocks: news.blocks, generatingBlocks: undefined });
      case 'text':
        return conversation.patch(answerId, ({ content }) => ({ content: content + news.text }));
    }
  };
}
