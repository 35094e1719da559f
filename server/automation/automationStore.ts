import { findCapability } from '@/automation/apps/automationApps';
import { textOf } from '@/core/requests/replyFields';
import { isInForce } from '../authorization/grants';
import type { Call } from '../core/area';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';

type OfCapability = { app_key: string; capability_key: string };

export type StoredGrant = OfCapability & { status: 'active' | 'revoked'; expires_at: string | null };

type StoredTask = OfCapability & {
  keyword: string;
  need_confirm: boolean;
  status: 'created' | 'confirmed' | 'success' | 'failed';
  /** What was opened, or why nothing was. */
  outcome?: string;
};

type AuditAction = 'grant' | 'revoke' | 'deny' | 'create' | 'confirm' | 'finish';

/** One for each capability, under its key: granting again renews it. */
export const grantsIn = (own: OwnRecords) => own.many<StoredGrant>('automation-grants');
export const tasksIn = (own: OwnRecords) => own.many<StoredTask>('automation-tasks');
export const auditIn = (own: OwnRecords) =>
  own.many<OfCapability & { action: AuditAction }>('automation-audit');

export const note = (own: OwnRecords, action: AuditAction, { app_key, capability_key }: OfCapability) =>
  void auditIn(own).put({ app_key, capability_key, action });

/** The capability that a call names. */
export function namedCapability({ body }: Pick<Call, 'body'>) {
  const of: OfCapability = { app_key: textOf(body.app_key), capability_key: textOf(body.capability_key) };
  const capability = findCapability(of.app_key, of.capability_key) ?? refuse(404, '没有这项能力');
  return { of, capability };
}

/** Nothing happens without a grant, and a refusal stays on record. */
export function demandGrant(own: OwnRecords, of: OfCapability) {
  const grant = grantsIn(own).find(of.capability_key);
  if (grant && isInForce(grant)) return;
  note(own, 'deny', of);
  refuse(403, '这项能力还没有授权，或授权已到期');
}
