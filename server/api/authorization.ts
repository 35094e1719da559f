import { randomUUID } from 'node:crypto';
import { textOf } from '@/core/requests/replyFields';
import type { Profile } from '../archive/profile';
import { answerChildsGrant, childsGrants, giveAsOwner } from '../authorization/childsGrants';
import { takeOverBindings } from '../authorization/bindings';
import {
  auditOf,
  endGrant,
  grantsOf,
  nameUnderPass,
  photoOwner,
  readerOf,
  receivedGrants,
  storeReader,
  writtenGrant,
} from '../authorization/grants';
import {
  cancelGrantTicket,
  inspectGrantTicket,
  issueGrantTicket,
  redeemGrantTicket,
} from '../authorization/grantTickets';
import { photosOf, previewOf, summariesOf } from '../authorization/summaries';
import type { Area } from '../core/area';
import { refuse } from '../core/refuse';
import { membershipsOf } from '../stores/stores';

export default {
  'GET /grants': ({ mine }) =>
    grantsOf(mine)
      .list()
      .map((grant) => {
        const { reader: _, photoPass: __, isToHost: ___, ...told } = grant;
        return { ...told, has_reader: !!readerOf(mine, grant) };
      }),

  'POST /grants'(call) {
    const id = randomUUID();
    giveAsOwner(call, call.userId, writtenGrant(call), id);
    return { id };
  },

  'POST /grants/:id/revoke': ({ mine, params }) => endGrant(mine, params.id),

  /** What a child would let others read, for its relatives to answer. */
  'GET /children': childsGrants,
  'PUT /children/:id'(call) {
    const { childId, answer } = call.body;
    if (answer !== 'yes' && answer !== 'no') return refuse(400, '没有这个选项');
    answerChildsGrant(call, call.params.id, textOf(childId), answer === 'yes');
  },

  'GET /audit': ({ mine }) => auditOf(mine).list({ limit: 50 }),

  'POST /migrate': (call) => ({ migrated: takeOverBindings(call) }),

  /** What others let the caller, or the stores at which they work, see of them. */
  'GET /received'(call) {
    const { records, userId, origin } = call;
    const readers = [userId, ...membershipsOf(call, userId).map(({ id }) => storeReader(id))];
    return readers.flatMap((reader) =>
      receivedGrants(records, reader)
        // Whoever works at a store may be its customer too.
        .filter(({ from }) => from !== userId)
        .map(({ id, from, grantee_type, relation, duration, expires_at, scopes, photoPass }) => {
          const own = records.of(from);
          const name = own.one<Profile>('profile').read()?.nickname ?? '';
          const summaries = summariesOf(own, scopes, (photoId) => {
            const path = `${photoPass}/${nameUnderPass(photoPass!, photoId)}`;
            return `${origin}/api/v1/authorization/photos/${path}`;
          });
          return { id, from: name, grantee_type, relation, duration, expires_at, summaries };
        }),
    );
  },

  /** Read by a picture's address alone, which nobody can guess and which closes with the grant. */
  async 'GET /photos/:pass/:name'({ records, uploads, params: { pass, name } }) {
    const owner = photoOwner(records, pass);
    const granted = owner && photosOf(records.of(owner)).find(({ id }) => nameUnderPass(pass, id) === name);
    const photo = granted && (await uploads.read(granted.id));
    if (!photo) return refuse(404, '照片已不可见');
    return new Response(photo.bytes, {
      headers: { 'content-type': photo.mimeType, 'cache-control': 'private, no-store' },
    });
  },

  'GET /preview': ({ mine }) => previewOf(mine),

  'POST /qr/issue': issueGrantTicket,
  'POST /qr/inspect': inspectGrantTicket,
  'POST /qr/redeem': redeemGrantTicket,
  'POST /qr/cancel': cancelGrantTicket,
} satisfies Area;
