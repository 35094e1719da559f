import { randomBytes } from 'node:crypto';
import { textOf } from '@/core/requests/replyFields';
import { dropEnded } from '../core/dropEnded';
import { SERVICE, type Kept, type RecordStore } from '../core/records';
import { refuse } from '../core/refuse';

/** A mirror shows a ticket as a QR code and a phone confirms it. */
export type MirrorTicket = {
  /** What the phone allows: to join a store, to sign in at its store, or to read a customer's archive. */
  purpose: 'bind_device' | 'login_viroza' | 'grant';
  scope: string[];
  /** The mirror that asked. Nobody else can use the ticket, although everybody can see it. */
  device_id: string;
  /** Empty until the phone has chosen the store that the mirror joins. */
  store_id: string;
  expiresAt: number;
  confirmed?: { userId: string; scopes: string[]; at: number; until: number };
  isUsed?: true;
};

export const TICKET_MS = 300_000;
/** Mirrors ask for as long as a grant can last whether it still holds. */
const KEPT_MS = 31 * 86_400_000;

const ticketsIn = (records: RecordStore) => records.of(SERVICE).many<MirrorTicket>('mirror-tickets');

export function issueTicket(
  records: RecordStore,
  wish: Pick<MirrorTicket, 'purpose' | 'scope' | 'device_id' | 'store_id'>,
) {
  const tickets = ticketsIn(records);
  dropEnded(tickets, { keptMs: KEPT_MS });
  const id = randomBytes(8).toString('hex').toUpperCase();
  return tickets.put({ ...wish, expiresAt: Date.now() + TICKET_MS }, { id });
}

export const findTicket = (records: RecordStore, id: unknown) => ticketsIn(records).find(textOf(id));

export function stateOf(ticket: MirrorTicket | undefined): 'pending' | 'confirmed' | 'expired' | 'used' {
  if (!ticket) return 'expired';
  if (ticket.isUsed) return 'used';
  const { confirmed, expiresAt } = ticket;
  if (confirmed) {
    return Math.min(confirmed.at + TICKET_MS, confirmed.until) > Date.now() ? 'confirmed' : 'expired';
  }
  return expiresAt > Date.now() ? 'pending' : 'expired';
}

type Confirmation = { userId: string; storeId: string; scopes: string[]; until: number };

export function confirmTicket(
  records: RecordStore,
  ticket: Kept<MirrorTicket>,
  { userId, storeId, scopes, until }: Confirmation,
) {
  ticketsIn(records).patch(ticket.id, {
    store_id: storeId,
    confirmed: { userId, scopes, until, at: Date.now() },
  });
}

/** Takes what the phone allowed. A ticket serves once, after it was confirmed, and only its own mirror. */
export function takeTicket(records: RecordStore, id: unknown, deviceId: unknown) {
  const ticket = confirmedTicket(records, id, deviceId);
  ticketsIn(records).patch(ticket.id, { isUsed: true });
  return ticket;
}

export function confirmedTicket(records: RecordStore, id: unknown, deviceId: unknown) {
  const ticket = findTicket(records, id);
  const state = stateOf(ticket);
  if (state === 'pending') refuse(409, 'APP 尚未确认，请稍候再试。');
  const { confirmed } = ticket ?? {};
  if (!ticket || !confirmed || state !== 'confirmed' || ticket.device_id !== deviceId) {
    return refuse(410, '二维码已失效，请重新生成。');
  }
  return { ...ticket, confirmed };
}
