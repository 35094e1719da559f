import { fieldsOf, textOf } from '@/core/requests/replyFields';
import { stripMarkdown } from '@/core/voice/readAloud/stripMarkdown';
import type { Area, Call } from '../core/area';
import { conversationsOf, messagesOf, readMessages } from '../core/conversations';
import { pageAsked } from '../core/pageOf';
import type { Kept, OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';

const TYPES = ['message', 'chat', 'wuxing'] as const;
const PREVIEW = 120;

type SavedMessage = { role: string; content?: string; msgType?: string | null; createdAt: string };

export type Favorite = {
  type: (typeof TYPES)[number];
  title: string;
  /** Of an answer: its text, and where it was given. Of a temperament: its fields. */
  payload: Record<string, unknown>;
  conversationId?: string;
  /** What had been said when the conversation was saved: it may be deleted later. */
  messages?: readonly SavedMessage[];
};

const favoritesOf = (call: Call) => call.visitor.many<Favorite>('favorites');

export default {
  'GET /'(call) {
    const page = pageAsked(favoritesIn(call), call.query, { usual: 100 });
    return { items: page.map((item) => described(call, item)) };
  },

  'GET /:id'(call) {
    const item = favoritesOf(call).get(call.params.id);
    if (item.type !== 'chat') return described(call, item);
    const { conversationId, messages } = item;
    return { ...described(call, item), conversationId: openId(call, conversationId), messages };
  },

  'POST /'(call) {
    const favorite = readFavorite(call);
    const favorites = favoritesOf(call);
    const { type, conversationId } = favorite;
    const held = favorites
      .each({ with: conversationId ? { conversationId } : { type } })
      .find((item) => isSame(item, favorite));
    // A type is kept as it was found last, with what only another page tells of it; a conversation with what has been
    // said since.
    if (held && favorite.type !== 'message') {
      favorites.patch(held.id, { ...favorite, payload: { ...held.payload, ...favorite.payload } });
    }
    return { id: (held ?? favorites.put(favorite)).id, existed: !!held };
  },

  'DELETE /:id': (call) => favoritesOf(call).remove(call.params.id),
} satisfies Area;

/** Those of the kinds that are asked for: one, several behind commas, or all. */
function favoritesIn(call: Call) {
  const types = call.query.type?.split(',') ?? TYPES;
  const favorites = favoritesOf(call);
  if (types.length === 1) return favorites.each({ with: { type: types[0] } });
  return favorites.each().filter(({ type }) => types.includes(type));
}

function readFavorite(call: Call): Favorite {
  const type = TYPES.find((known) => known === call.body.type) ?? refuse(400, '不能收藏这种内容');
  const payload = fieldsOf(call.body.payload);
  const own = call.visitor;
  if (type === 'chat') return favoriteConversation(own, textOf(call.body.conversationId));
  if (type === 'message' && !textOf(payload.content).trim()) refuse(400, '没有要收藏的内容');
  const { conversationId, messageId } = payload;
  // What is named must be the user's own.
  if (conversationId) conversationsOf(own).get(textOf(conversationId));
  if (conversationId && messageId) messagesOf(own, textOf(conversationId)).get(textOf(messageId));
  return { type, title: textOf(call.body.title), payload };
}

/** A conversation as it stands now. */
export function favoriteConversation(own: OwnRecords, id: string): Favorite {
  const { title } = conversationsOf(own).get(id);
  return { type: 'chat', title, payload: {}, conversationId: id, messages: saidIn(own, id) };
}

/** Addresses in it are put in place whenever it is read. */
const saidIn = (own: OwnRecords, conversationId: string): SavedMessage[] =>
  readMessages(own, conversationId).map(({ role, content, msg_type: msgType, created_at: createdAt }) => ({
    role,
    content,
    msgType,
    createdAt,
  }));

const isSame = (a: Favorite, b: Favorite) =>
  a.type === b.type &&
  {
    chat: a.conversationId === b.conversationId,
    message: a.payload.content === b.payload.content,
    wuxing: a.title === b.title,
  }[a.type];

/** The conversation, as long as it can be continued. */
const openId = (call: Call, id: unknown) => conversationsOf(call.visitor).find(textOf(id))?.id;

const described = (call: Call, { id, type, title, payload, messages, created_at }: Kept<Favorite>) => ({
  id,
  type,
  title,
  preview: previewOf(lastAnswerIn(messages) ?? textOf(payload.content)),
  createdAt: created_at,
  payload:
    type === 'message' ? { ...payload, conversationId: openId(call, payload.conversationId) } : payload,
});

const lastAnswerIn = (messages?: readonly SavedMessage[]) =>
  messages?.findLast(({ role }) => role === 'assistant')?.content;

const previewOf = (text: string) => stripMarkdown(text).replace(/\s+/g, ' ').slice(0, PREVIEW);
