import { randomBytes } from 'node:crypto';
import { textOf } from '@/core/requests/replyFields';
import { giveAsOwner } from '../authorization/childsGrants';
import { endOfGrant } from '../authorization/grants';
import type { Area, Call } from '../core/area';
import { dropEnded } from '../core/dropEnded';
import { SERVICE, type Kept } from '../core/records';
import { refuse } from '../core/refuse';
import { membershipsOf } from '../stores/stores';

/** What the guardian centre shows for a user to confirm: a login there, or a module's wish to read an archive. */
type GuardianTicket = {
  kind: 'login' | 'consent';
  /** The module that asks. */
  module: string;
  expiresAt: number;
  userId?: string;
};

const TICKET_MS = 300_000;
const DAY_MS = 86_400_000;

const ticketsIn = ({ records }: Call) => records.of(SERVICE).many<GuardianTicket>('guardian-tickets');

/** The ids are as long as the codes that the phone knows. */
function issue(call: Call, kind: GuardianTicket['kind'], length: number) {
  const tickets = ticketsIn(call);
  dropEnded(tickets, { keptMs: DAY_MS });
  const id = randomBytes(length / 2)
    .toString('hex')
    .toUpperCase();
  const module = textOf(call.body.module).trim().slice(0, 40) || '守护中心';
  const { expiresAt } = tickets.put({ kind, module, expiresAt: Date.now() + TICKET_MS }, { id });
  return { id, qr: `clguardian:v1:${kind}:${id}`, expires_at: new Date(expiresAt).toISOString() };
}

function statusOf({ expiresAt, userId }: GuardianTicket): 'confirmed' | 'expired' | 'pending' {
  if (userId) return 'confirmed';
  return expiresAt > Date.now() ? 'pending' : 'expired';
}

function findTicket(call: Call, kind: GuardianTicket['kind'], id: unknown): Kept<GuardianTicket> {
  const ticket = ticketsIn(call).find(textOf(id));
  return ticket?.kind === kind ? ticket : refuse(404, '二维码无效或已过期，请重新生成');
}

/** A ticket serves once, and only the first who confirms it. */
function confirm(call: Call, ticket: Kept<GuardianTicket>) {
  const status = statusOf(ticket);
  if (status === 'expired') refuse(410, '二维码已过期，请重新生成');
  if (status === 'confirmed') refuse(409, '该二维码已被使用');
  ticketsIn(call).patch(ticket.id, { userId: call.userId });
}

export default {
  /** The guardian centre, which lives elsewhere, asks for its codes here. */
  'POST /qr/init': (call) => issue(call, 'login', 16),
  'POST /consent/init': (call) => issue(call, 'consent', 24),

  'GET /qr/status': (call) => ({ status: statusOf(findTicket(call, 'login', call.query.ticket)) }),

  'POST /qr/confirm'(call) {
    const ticket = findTicket(call, 'login', call.body.ticket);
    const isBusiness = membershipsOf(call, call.userId).length > 0;
    if (!isBusiness) refuse(403, '当前账号尚未开通守护中心管理权限，请联系管理员开通');
    confirm(call, ticket);
    return { status: 'confirmed' };
  },

  /** The user finds it among their grants, and can end it there. */
  'POST /consent/confirm'(call) {
    const ticket = findTicket(call, 'consent', call.body.code);
    confirm(call, ticket);
    const grant = {
      grantee_type: 'health_org',
      grantee_name: ticket.module,
      scopes: ['checkup', 'risk'],
      duration: 'long',
      expiresAt: endOfGrant('long'),
      source: 'guardian',
    } as const;
    giveAsOwner(call, call.userId, grant, ticket.id);
    return { status: 'confirmed' };
  },
} satisfies Area;
