/*
 * Turns an offer to share health data into a short-lived text for a QR code, and lets another
 * account accept it once. Issuing stores the terms under the hash of the text; inspecting,
 * redeeming and cancelling find them again by hashing the text they are sent. Redeeming and
 * cancelling set the same mark, isOver, which nothing here clears. On redeeming, giveAsOwner
 * writes the grant among the issuer's records, with the person or store that scanned as its
 * reader.
 */
import { createHash, randomBytes } from 'node:crypto';
import {
  QR_TARGET_LABEL,
  QR_TICKET_PREFIX,
  QR_TICKET_TARGETS,
  QR_TICKET_TTL_MS,
} from '@/authorization/ticket/qrTickets';
import type { QrTicketClaims, QrTicketTarget } from '@/authorization/ticket/qrTickets';
import { granteeTypeOf } from '@/authorization/ticket/ticketTemplate';
import type { GrantDuration } from '@/authorization/grants/granteeTemplates';
import { textOf } from '@/core/requests/replyFields';
import type { Profile } from '../archive/profile';
import type { Call } from '../core/area';
import { dropEnded } from '../core/dropEnded';
import { SERVICE, type Kept, type RecordStore } from '../core/records';
import { refuse } from '../core/refuse';
import { membershipsOf, storeAccount } from '../stores/stores';
import { inTransaction } from '../tables/inTransaction';
import { giveAsOwner, refuseUntilAgreed } from './childsGrants';
import { endOfGrant, isDuration, someScopesFor, storeReader } from './grants';

/** An offer that whoever scans it can accept, once. */
type GrantTicket = {
  from: string;
  target: QrTicketTarget;
  scopes: string[];
  duration: GrantDuration;
  relation: string;
  display_name: string;
  /**
   * Epoch milliseconds until which the offer can be accepted. The grant's own end is reckoned from
   * `duration` at the moment of redeeming.
   */
  expiresAt: number;
  /** Accepted, or taken back. */
  isOver?: true;
};

/** The code must stay coarse enough for a camera. */
const LONGEST_NAME = 20;
const DAY_MS = 86_400_000;

/** Kept by what they hash to: a text that was changed anywhere names none, and the records open none. */
const ticketsIn = (records: RecordStore) => records.of(SERVICE).many<GrantTicket>('grant-tickets');
const idOf = (text: unknown) => createHash('sha256').update(textOf(text)).digest('hex');

export function issueGrantTicket({ records, userId, body }: Call) {
  const tickets = ticketsIn(records);
  dropEnded(tickets, { keptMs: DAY_MS });

  const target = QR_TICKET_TARGETS.find((known) => known === body.target) ?? refuse(400, '请选择授权对象');
  const { duration } = body;
  if (!isDuration(duration)) return refuse(400, '请选择授权时效');
  // Spreading the text cuts it by code points, so an emoji at the 20th place is not split into
  // half a surrogate pair.
  const nameIn = (field: string) => [...textOf(body[field]).trim()].slice(0, LONGEST_NAME).join('');
  const ticket: GrantTicket = {
    from: userId,
    target,
    scopes: someScopesFor(granteeTypeOf(target), body.scopes),
    duration,
    relation: nameIn('relation'),
    display_name: nameIn('display_name'),
    expiresAt: Date.now() + QR_TICKET_TTL_MS,
  };
  // Later calls take the terms from the stored ticket, not from these claims, so a new term has to
  // go into both. `iat` and `exp` are in milliseconds, not in the seconds usual for such names.
  const claims: QrTicketClaims = {
    v: 1,
    jti: randomBytes(16).toString('hex'),
    tgt: target,
    sc: ticket.scopes,
    dur: duration,
    rel: ticket.relation,
    dn: ticket.display_name,
    iat: Date.now(),
    exp: ticket.expiresAt,
  };
  const told = Buffer.from(JSON.stringify(claims)).toString('base64url');
  // base64url has no dot, so the dot parts the claims from the 16 characters that the 12 random
  // bytes become.
  const text = `${QR_TICKET_PREFIX}${told}.${randomBytes(12).toString('base64url')}`;
  tickets.put(ticket, { id: idOf(text) });
  return { ticket: text, expires_at: new Date(ticket.expiresAt).toISOString() };
}

/**
 * An unknown, a changed and an expired text get the same 410. A ticket that is over still passes,
 * so callers must look at `isOver` themselves.
 */
function findTicket({ records, body }: Call): Kept<GrantTicket> {
  const ticket = ticketsIn(records).find(idOf(body.ticket));
  if (!ticket || ticket.expiresAt <= Date.now()) return refuse(410, '二维码无效或已过期，请让对方重新生成');
  return ticket;
}

export function inspectGrantTicket(call: Call) {
  const {
    from,
    target,
    expiresAt,
    isOver = false,
    scopes,
    duration,
    relation,
    display_name,
  } = findTicket(call);
  // `seconds_left` is rounded down: with 900 ms left it says 0 although the ticket can still be
  // redeemed.
  return {
    display_name: display_name || call.records.of(from).one<Profile>('profile').read()?.nickname || '',
    target,
    target_label: QR_TARGET_LABEL[target],
    relation,
    duration,
    scopes,
    seconds_left: Math.floor((expiresAt - Date.now()) / 1000),
    used: isOver,
    self_issued: from === call.userId,
  };
}

/** Whoever scans it becomes the one who may read; a mirror's ticket is for the store at which they work. */
export function redeemGrantTicket(call: Call) {
  const { db, records, people, userId, mine } = call;
  const ticket = findTicket(call);
  if (ticket.isOver) refuse(409, '该二维码已被使用或已作废');
  if (ticket.from === userId) refuse(409, '这是你自己生成的二维码，不能给自己授权');
  const { target, scopes, duration, relation } = ticket;
  const isOfStranger =
    people.isChild(ticket.from) && people.tieOf({ from: userId, to: ticket.from }) !== 'relative';
  // Only a family ticket is refused here. For the other targets giveAsOwner lets the grant wait
  // until a relative agrees.
  if (target === 'family' && isOfStranger) refuse(403, '孩子的账号只和家人互相联系');
  const [store] = target === 'viroza' ? membershipsOf(call, userId) : [];
  if (target === 'viroza' && !store) refuse(403, '这份授权是给门店的，请由门店成员扫码接受');

  // The ticket is used up in the same transaction that writes the grant, so that neither is kept
  // without the other.
  const isGiven = inTransaction(db, () => {
    ticketsIn(records).patch(ticket.id, { isOver: true });
    return giveAsOwner(call, ticket.from, {
      grantee_type: granteeTypeOf(target),
      grantee_name: store
        ? storeAccount(records, store.id).store_name
        : mine.one<Profile>('profile').read()?.nickname || '澄岚用户',
      relation,
      scopes,
      duration,
      expiresAt: endOfGrant(duration),
      source: 'qr',
      reader: store ? storeReader(store.id) : userId,
    });
  });
  // Refused only after the transaction: the waiting grant and the used ticket must stay written
  // for a relative to answer.
  if (!isGiven) refuseUntilAgreed();
}

export function cancelGrantTicket(call: Call) {
  // Looked up without findTicket, so an expired ticket can be taken back too. Somebody else's gets
  // the same 404 as an unknown one.
  const ticket = ticketsIn(call.records).find(idOf(call.body.ticket));
  if (!ticket || ticket.from !== call.userId) return refuse(404, '没有找到这个二维码');
  // Whoever has accepted it already stays among the grants, where that can be revoked.
  if (ticket.isOver) refuse(409, '该二维码已被使用或已作废');
  ticketsIn(call.records).patch(ticket.id, { isOver: true });
}
