import { endsTerminal } from '@/chat/stream/endsTerminal';
import { textOf } from '@/core/requests/replyFields';
import type { Call } from '../core/area';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { spokenPart, type Answer } from '../advice/gate';
import { answerFreely, mayAnswerFreely } from '../model/answerFreely';
import { photosToShow } from '../model/photosToShow';
import { answerWithQuestion } from '../assistant/answerFor';
import { reachable } from '../core/ownAddress';
import { pausePlan } from '../cultivation/pausePlan';
import { mishapIn, withoutRehearsal, type Mishap } from '../assistant/rehearsals';
import { readChatRequest, type ChatRequest } from './chatRequest';
import { messagesOf, openConversation } from '../core/conversations';
import { goOnIn } from './goOn';
import { noteHealth } from './noteHealth';
import { PACE, piecesOf, wait } from '../core/pace';

const BREAKS_AFTER = 60;
const PAUSES_AFTER = 220;

/**
 * Answers in a conversation. What can be refused is refused before anything is kept: then the question is still the
 * app's to send again.
 */
export async function converse(call: Call): Promise<AsyncIterable<object>> {
  const own = call.visitor;
  const request = await readChatRequest(own, call.body, await goOnIn(textOf(call.body.lang) || 'zh-CN'));
  const mishap = mishapIn(request.text);
  if (mishap === 'refused') refuse(503, '演练：这次回答在开口前失败');

  if (request.said !== undefined) {
    const { said, conversationId } = request;
    const messages = messagesOf(own, openConversation(own, conversationId, '').id);
    // Where the connection was lost, one side knows a little more of the answer than the other.
    const begun = messages
      .list()
      .find(
        ({ role, content }) =>
          role === 'assistant' && content && (content.startsWith(said) || said.startsWith(content)),
      );
    if (!begun) return refuse(404, '没有找到要接着说的回答');
    messages.patch(begun.id, { content: said });
    const answer = await answerOf(call, request, new Date(begun.created_at));
    // What broke an answer off once lets the rest of it through.
    const isPause = mishap === 'paused' || mishap === 'paused-twice';
    return speak({ call, own, mishap: isPause ? mishap : undefined, answer, id: begun.id, conversationId });
  }

  pausePlan(own, request.text);
  const answer = await answerOf(call, request, new Date());
  const { id: conversationId } = openConversation(own, request.conversationId, request.text);
  const messages = messagesOf(own, conversationId);
  const userMessageId = request.skipUserPersist ? undefined : messages.put(request.message).id;
  // Its place is behind the question, whatever another device says meanwhile.
  const note = noteHealth(own, request, messages.list());
  const { id } = messages.put({ role: 'assistant', content: '', ...(note && { blocks: [note] }) });
  return speak({ call, own, mishap, answer, id, conversationId, userMessageId });
}

/** What is written, and the words of somebody who may say it more freely. */
type Told = Answer & { words?: AsyncIterable<string> };

async function answerOf(call: Call, request: ChatRequest, now: Date): Promise<Told> {
  const { visitor: own, records, uploads, signal } = call;
  const text = withoutRehearsal(request.text);
  const { question, answer } = await answerWithQuestion({ own, records }, { ...request, text, now });
  const told = request.isCall ? { text: spokenPart(answer) } : answer;
  // Of an answer that is to go on, whoever began it says the rest.
  const isWritten = text !== request.text || (request.said && answer.text.startsWith(request.said));
  if (isWritten || !mayAnswerFreely({ question, answer, isCall: request.isCall })) return told;
  const { photoKeys } = request;
  const photosSeen = photoKeys.length ? () => photosToShow({ own, uploads }, photoKeys) : undefined;
  return { ...told, words: answerFreely({ ...request, own, question, answer, photosSeen, signal }) };
}

type Speaking = {
  call: Call;
  own: OwnRecords;
  mishap?: Mishap;
  answer: Told;
  /** The answer's own message. A piece is kept once it has gone out: what nobody heard was not said. */
  id: string;
  conversationId: string;
  userMessageId?: string;
};

async function* speak({ call, own, mishap, answer, id, conversationId, userMessageId }: Speaking) {
  const messages = messagesOf(own, conversationId);
  // Somebody may delete an answer that is still being given.
  const keep = (part: object) => void (messages.find(id) && messages.patch(id, part));
  let said = messages.get(id).content;
  const end = endOf(answer.text, said.length, mishap);

  yield { conversationId, ...(userMessageId && { userMessageId }) };
  await wait(mishap === 'silent' ? PACE.silenceMs : PACE.thinkMs);
  for await (const words of answer.words ?? [answer.text.slice(said.length, end)]) {
    for (const piece of piecesOf(words)) {
      if (said.length > BREAKS_AFTER) {
        if (mishap === 'broken') throw new Error('演练：回答说到一半断线');
        if (mishap === 'stalled') await wait(PACE.silenceMs);
      }
      yield { content: piece };
      said += piece;
      keep({ content: said });
      await wait(PACE.pieceMs);
    }
  }
  const notes = messages.find(id)?.blocks?.filter(({ type }) => type === 'health-note') ?? [];
  const blocks = [...(answer.blocks ?? []), ...notes];
  if (end === answer.text.length && blocks.length) {
    yield { generatingBlocks: true };
    await wait(PACE.blocksMs);
    yield { blocks: reachable(blocks, call.origin) };
    keep({ blocks });
  }
  yield { assistantMessageId: id };
}

/** Where the answer ends for now. The app takes it for cut off only in the middle of a sentence. */
function endOf(text: string, from: number, mishap?: Mishap): number {
  const pauses = { paused: 1, 'paused-twice': 2 }[mishap as string] ?? 0;
  if (from >= pauses * PAUSES_AFTER) return text.length;
  let end = from + PAUSES_AFTER;
  while (end < text.length && endsTerminal(text.slice(0, end))) end += 1;
  return Math.min(end, text.length);
}
