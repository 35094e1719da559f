import { recordsOf, textOf, textsOf } from '@/core/requests/replyFields';
import { stripMarkdown } from '@/core/voice/readAloud/stripMarkdown';
import type { Area, Call } from '../core/area';
import { parallelFindings } from '../talk/parallelFindings';
import { heededQuestion } from '../assistant/heededQuestion';
import { heardIn, spokenUrl } from '../assistant/speech';
import { messageOf } from '../talk/chatRequest';
import {
  conversationsOf,
  messagesOf,
  openConversation,
  lastMessage,
  removeConversation,
  saidIn,
  type Message,
} from '../core/conversations';
import { converse } from '../talk/converse';
import { noteHealth } from '../talk/noteHealth';
import { spokenTimes } from '../talk/spokenTimes';
import { eventStream } from '../core/eventStream';
import { composeFreely } from '../model/composeFreely';
import { pageAsked } from '../core/pageOf';
import { taking } from '../core/intake';
import { refuse } from '../core/refuse';
import { languageOf } from '../core/speaker';
import { receiveFile } from '../core/uploads';
import { dropFilesOf } from '../tables/dropFilesOf';
import { inTransaction } from '../tables/inTransaction';

const LAST_WORDS = 60;
/** In signs: no feature has more written, or translated, at once. */
const LONGEST_ORDER = 20_000;

export default {
  'POST /': taking({ textMb: 1 }, async (call) =>
    eventStream(call.body.ephemeral ? await composeOnce(call) : await converse(call)),
  ),

  /** What was said without the assistant: a card, a finished inquiry. */
  'POST /persist-quick': taking({ textMb: 0.5 }, async (call) => {
    const own = call.visitor;
    const said = saidIn(call.body.messages);
    if (!said.length) refuse(400, '没有要保存的内容');
    const { id: conversationId } = openConversation(own, call.body.conversationId, textOf(call.body.title));
    const messages = messagesOf(own, conversationId);
    inTransaction(call.db, () => {
      for (const message of said) {
        const { blocks } = message;
        messages.put({ ...messageOf(own, message), ...(Array.isArray(blocks) && { blocks }) });
      }
    });
    return { conversationId };
  }),

  /** Somebody keeps words for themselves that may tell of their health. */
  'POST /health-note': ({ visitor: own, body }) =>
    noteHealth(own, { text: textOf(body.text), profile: textOf(body.profile) || '本人' }) ?? null,

  /** `messages` are the words and photos of the question as the conversation is to keep them. */
  'POST /parallel': async ({ visitor: own, records, body, header }) =>
    parallelFindings({
      asker: { own, records },
      question: (await heededQuestion(body.question)) || refuse(400, '没有收到内容'),
      said: saidIn(body.messages).map((message) => messageOf(own, message)),
      conversationId: textOf(body.conversationId),
      profile: textOf(body.profile) || '本人',
      photos: textsOf(body.imageUrls).length,
      lang: header('x-lang'),
    }),

  'POST /voice': taking({ file: {} }, async (call) => {
    const { key, url, size } = await receiveFile(call);
    // The app knows how long it has recorded.
    return { text: heardIn({ size }), duration: 0, audioKey: key, audioUrl: url };
  }),

  'POST /tts'({ body, origin }) {
    const text = textOf(body.text).trim() || refuse(400, '没有要朗读的内容');
    return { audioUrl: spokenUrl(text, origin) };
  },

  'GET /list'(call) {
    const own = call.visitor;
    const timeOf = spokenTimes(new Date(), languageOf(call));
    return pageAsked(conversationsOf(own).each({ sortedBy: 'updated_at' }), call.query, { usual: 100 }).map(
      ({ id, title, updated_at }) => ({
        id,
        title,
        // Nothing is said here while nobody listens.
        unread: 0,
        lastTime: timeOf(new Date(updated_at)),
        lastMessage: lastWordsOf(lastMessage(own, id)),
      }),
    );
  },

  'DELETE /:id': (call) => dropFilesOf(call, call.visitor, removeConversation(call.visitor, call.params.id)),
} satisfies Area;

const lastWordsOf = (message?: Message) =>
  stripMarkdown(message?.content ?? '')
    .split('\n')[0]
    .slice(0, LAST_WORDS);

/** A text that some feature of the app wants written. Nothing of it is kept. */
async function composeOnce(call: Call): Promise<object[]> {
  const { body, signal } = call;
  const said = (role: string) =>
    recordsOf(body.messages)
      .filter((message) => message.role === role)
      .map(({ content }) => textOf(content));
  const prompt = said('user').at(-1) || refuse(400, '没有收到内容');
  if (prompt.length > LONGEST_ORDER) refuse(413, '内容太大，无法上传');
  const order = {
    prompt,
    hints: said('system').join('\n').slice(0, LONGEST_ORDER),
    lang: textOf(body.lang) || 'zh-CN',
  };
  const content = await composeFreely(order, { ownOf: () => call.own, signal });
  return content ? [{ content }] : [];
}
