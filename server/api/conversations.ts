import { randomBytes } from 'node:crypto';
import type { Area, Call } from '../core/area';
import { conversationsOf, readMessages, removeMessage } from '../core/conversations';
import { refuse } from '../core/refuse';
import { sharedLinks } from '../core/sharedLinks';
import { dropFilesOf } from '../tables/dropFilesOf';
import { limitIfAsked, pageAsked } from '../core/pageOf';

/** Kept under its token: a copy would not follow what its owner deletes. */
type SharedLink = { owner: string; conversationId: string };

const linksOf = ({ records }: Call) => sharedLinks<SharedLink>(records, 'shared-conversations');

export default {
  'GET /': ({ mine, query }) =>
    pageAsked(conversationsOf(mine).each({ sortedBy: 'updated_at' }), query, { usual: 100 }),

  'GET /:id/messages'(call) {
    const own = call.visitor;
    const { id } = conversationsOf(own).get(call.params.id);
    const before = call.query.before ? Date.parse(call.query.before) : undefined;
    return { messages: readMessages(own, id, { before, limit: limitIfAsked(call.query) }) };
  },

  'DELETE /messages/:id': (call) =>
    dropFilesOf(call, call.visitor, removeMessage(call.visitor, call.params.id)),

  'POST /:id/share'(call) {
    const { id: conversationId } = conversationsOf(call.mine).get(call.params.id);
    const token = randomBytes(18).toString('base64url');
    linksOf(call).put({ owner: call.userId, conversationId }, token);
    return { token };
  },

  /** For whoever has the link. */
  'GET /share/:token'(call) {
    const link = linksOf(call).find(call.params.token) ?? refuse(404, '没有找到这条记录');
    const own = call.records.of(link.owner);
    const { title } = conversationsOf(own).get(link.conversationId);
    // What is said after the link was given away is not for its readers.
    const messages = readMessages(own, link.conversationId)
      .filter(({ created_at }) => created_at <= link.created_at)
      .map(({ id, role, content, blocks, created_at }) => ({
        id,
        role,
        content,
        // What was noted of somebody's health is between them and their archive.
        blocks: blocks?.filter(({ type }) => type !== 'health-note'),
        created_at,
      }));
    return { title, sharedAt: link.created_at, messageCount: messages.length, messages };
  },
} satisfies Area;
