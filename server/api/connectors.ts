import { momentOf, textOf, textsOf } from '@/core/requests/replyFields';
import type { Area } from '../core/area';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';

const KEY = /^[a-z0-9][a-z0-9-]{0,39}$/;
const LONGEST_TEXT = 200;
const LONGEST_URL = 2000;

const authorizationsIn = (own: OwnRecords) => own.many<{ scopes: string[] }>('connector-authorizations');

export default {
  'GET /authorizations': ({ mine }) => ({
    authorizations: authorizationsIn(mine)
      .list({ oldestFirst: true })
      .map(({ id, scopes, updated_at }) => ({ connectorKey: id, scopes, authorizedAt: updated_at })),
  }),

  'POST /authorizations'({ mine, body }) {
    const connectorKey = keyIn(body.connectorKey);
    const scopes = [...new Set(textsOf(body.scopes))].filter((scope) => KEY.test(scope));
    const { updated_at } = authorizationsIn(mine).put({ scopes }, { id: connectorKey });
    return { connectorKey, scopes, authorizedAt: updated_at };
  },

  /** What another device has taken back already is gone all the same. */
  'DELETE /authorizations/:key'({ mine, params: { key } }) {
    const authorizations = authorizationsIn(mine);
    if (authorizations.find(key)) authorizations.remove(key);
    return { connectorKey: key };
  },

  'POST /executions'({ own, body }) {
    const text = (name: string, longest = LONGEST_TEXT) => textOf(body[name]).slice(0, longest);
    const run = {
      appKey: keyIn(body.appKey),
      actionKey: keyIn(body.actionKey),
      keyword: text('keyword'),
      status: text('status'),
      source: text('source'),
      url: text('url', LONGEST_URL),
      ranAt: new Date(momentOf(body.at) || Date.now()).toISOString(),
    };
    const { id } = own.many<typeof run>('connector-executions').put(run, { id: text('id') || undefined });
    return { id };
  },
} satisfies Area;

function keyIn(value: unknown): string {
  const key = textOf(value);
  return KEY.test(key) ? key : refuse(400, '没有这个连接器');
}
