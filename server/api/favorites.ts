import { fieldsOf, textOf } from '@/core/requests/replyFields';
import { stripMarkdown } from '@/core/voice/readAloud/stripMarkdown';
import type { Area, Call } from '../core/area';
import { conversationsOf, messagesOf, readMessages } from '../assistant/talk/conversations';
import type { Kept } from '../core/records';
import { refuse } from '../core/refuse';

const TYPES = ['message', 'chat', 'wuxing'] as const;
const PREVIEW = 120;

type Favorite = {
  type: (typeof TYPES)[number];
  title: string;
  /** Of an answer: its text, and where it was given. Of a temperament: its fields. */
  payload: Record<string, unknown>;
  conversationId?: string;
};

const favoritesOf = (call: Call) => call.visitor.many<Favorite>('favorites');

export default {
  'GET /'(call) {
    const { type } = call.query;
    const items = favoritesOf(call).list();
    return {
      items: items.filter((item) => !type || item.type === type).map((item) => described(call, item)),
    };
  },

  'GET /:id'(call) {
    const item = favoritesOf(call).get(call.params.id);
    if (item.type !== 'chat') return described(call, item);
    const messages = readMessages(call.visitor, item.conversationId!, call.origin);
    return {
      ...described(call, item),
      conversationId: item.conversationId,
      messages: messages.map(({ role, content, msg_type: msgType, created_at: createdAt }) => ({
        role,
        content,
        msgType,
        createdAt,
      })),
    };
  },

  'POST /'(call) {
    const favorite = readFavorite(call);
    const favorites = favoritesOf(call);
    const held = favorites.list().find((item) => isSame(item, favorite));
    // A type is kept as it was found last.
    if (held && favorite.type === 'wuxing') favorites.patch(held.id, favorite);
    return { id: (held ?? favorites.put(favorite)).id, existed: !!held };
  },

  'DELETE /:id': (call) => favoritesOf(call).remove(call.params.id),
} satisfies Area;

function readFavorite(call: Call): Favorite {
  const type = TYPES.find((known) => known === call.body.type) ?? refuse(400, '不能收藏这种内容');
  const payload = fieldsOf(call.body.payload);
  const own = call.visitor;
  if (type === 'chat') {
    const { id, title } = conversationsOf(own).get(textOf(call.body.conversationId));
    return { type, title, payload: {}, conversationId: id };
  }
  if (type === 'message' && !textOf(payload.content).trim()) refuse(400, '没有要收藏的内容');
  const { conversationId, messageId } = payload;
  // What is named must be the user's own.
  if (conversationId) conversationsOf(own).get(textOf(conversationId));
  if (conversationId && messageId) messagesOf(own, textOf(conversationId)).get(textOf(messageId));
  return { type, title: textOf(call.body.title), payload };
}

const isSame = (a: Favorite, b: Favorite) =>
  a.type === b.type &&
  a.conversationId === b.conversationId &&
  a.title === b.title &&
  (a.type === 'wuxing' || a.payload.content === b.payload.content);

const described = (call: Call, { id, type, title, payload, conversationId, created_at }: Kept<Favorite>) => ({
  id,
  type,
  title,
  preview: previewOf(conversationId ? lastAnswerOf(call, conversationId) : textOf(payload.content)),
  createdAt: created_at,
  payload,
});

const lastAnswerOf = (call: Call, conversationId: string) =>
  readMessages(call.visitor, conversationId, call.origin).findLast(({ role }) => role === 'assistant')
    ?.content ?? '';

const previewOf = (text: string) => stripMarkdown(text).replace(/\s+/g, ' ').slice(0, PREVIEW);
