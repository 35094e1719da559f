import { entryIn } from '@/almanac/entryIn';
import { callServer } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';
import { withoutGaps } from '@/core/requests/withoutGaps';
import { changePersonal, readPersonal, writePersonal } from '@/core/storage/personalKv';
import { zh } from '@/i18n/zh';
import { VIROZA_SCOPE_LABEL } from '@/store/membership/mirrorScopes';
import { idOfBinding, loadBindings, revokeBinding } from '@/store/membership/storeBindings';

import { templateOf, type GrantDuration } from './granteeTemplates';

/** What the user lets somebody see, and until when. */
export type AuthorizationGrant = {
  id: string;
  /** A type of `GRANTEE_TEMPLATES`, or one that this version does not know. */
  grantee_type: string;
  grantee_name: string;
  grantee_org?: string;
  relation?: string;
  purpose?: string;
  scopes?: string[];
  duration: string;
  /** "active", "revoked" or another end. */
  status: string;
  /** Without one it lasts until it is revoked. */
  expires_at?: string | null;
  source?: string;
  /** Whether somebody can read by it. */
  has_reader?: boolean;
};

export type GrantCreateRequest = {
  grantee_type: string;
  grantee_name: string;
  /** The relative who is meant, where they have an account. */
  member_id?: string;
  grantee_org: string;
  relation: string;
  purpose: string;
  scopes: string[];
  duration: GrantDuration;
  source: 'manual';
};

export type AuthorizationAuditEntry = {
  id: string;
  created_at?: string;
  /** "revoke", or else something was granted. */
  action: string;
  detail?: { grantee_name?: string };
};

/** What somebody else lets the user see, scope by scope. */
export type ReceivedGrant = Pick<AuthorizationGrant, 'id' | 'grantee_type' | 'duration' | 'expires_at'> & {
  from: string;
  summaries: { key: string; text?: string; images?: string[] }[];
};

/** Of a grant to a mere name. */
export const NOBODY_READS = zh(
  '这份授权没有对应的澄岚账号，对方看不到任何内容。请出示授权码，由对方扫码接受。',
);

/** Where a module of the guardian centre has asked for it. */
const MODULE_CANNOT_READ = zh('发起授权的业务系统还不能读取澄岚的数据，现在看不到任何内容。');

export const whyNobodyReads = ({ source }: Pick<AuthorizationGrant, 'source'>): string =>
  source === 'guardian' ? MODULE_CANNOT_READ : NOBODY_READS;

const CACHE = 'cl_authorization_cache';

const grantsIn = (value: unknown) => (Array.isArray(value) ? (value as AuthorizationGrant[]) : undefined);

/** The grants as they last arrived here. */
export const readCachedGrants = async (): Promise<AuthorizationGrant[]> =>
  (await readPersonal(CACHE, grantsIn)) ?? [];

export async function listGrants(): Promise<AuthorizationGrant[]> {
  const grants = withoutGaps(await callServer<AuthorizationGrant[] | null>('authorization/grants'));
  void writePersonal(CACHE, grants);
  void endRevokedBindings(grants);
  return grants;
}

/** A store that may read no more, wherever that was decided, does not stay among those bound on this device. */
async function endRevokedBindings(grants: readonly AuthorizationGrant[]) {
  const revoked = new Set(grants.filter(({ status }) => status === 'revoked').map(({ id }) => id));
  for (const binding of await loadBindings()) {
    if (binding.status === 'active' && revoked.has(idOfBinding(binding)))
      await revokeBinding(binding.storeId);
  }
}

export const GRANTS = ownResource(['grants'], () =>
  listGrants().catch(async (error) => {
    const kept = await readCachedGrants();
    if (!kept.length) throw error;
    return kept;
  }),
);

export const listAudit = async (): Promise<AuthorizationAuditEntry[]> =>
  withoutGaps(await callServer<AuthorizationAuditEntry[] | null>('authorization/audit'));

export const GRANT_AUDIT = ownResource(['grant-audit'], listAudit);

export const RECEIVED_GRANTS = ownResource(['received-grants'], async () =>
  withoutGaps(await callServer<ReceivedGrant[] | null>('authorization/received')),
);

/** After whatever gave or ended one. */
export const reloadGrants = () => Promise.all([markStale(GRANTS), markStale(GRANT_AUDIT)]);

export async function createGrant(grant: GrantCreateRequest): Promise<Pick<AuthorizationGrant, 'id'>> {
  const given = await callServer<Pick<AuthorizationGrant, 'id'>>('authorization/grants', { body: grant });
  await reloadGrants();
  return given;
}

export async function revokeGrant(id: string): Promise<void> {
  await callServer(`authorization/grants/${encodeURIComponent(id)}/revoke`, { method: 'POST' });
  // The copy on the device may not go on saying that it holds.
  await changePersonal(CACHE, grantsIn, (kept) =>
    kept?.map((grant) => (grant.id === id ? { ...grant, status: 'revoked' } : grant)),
  );
  await reloadGrants();
}

/** Hands the stores that were bound on this device to the service, and tells how many it had not known. */
export async function migrateLegacyBindings(): Promise<number> {
  const bindings = await loadBindings();
  if (!bindings.length) return 0;
  const reply = await callServer<{ migrated?: number } | null>('authorization/migrate', {
    body: { bindings },
  });
  const migrated = reply?.migrated ?? 0;
  if (migrated > 0) await reloadGrants();
  return migrated;
}

/** Their names for this kind of grantee, else as a mirror's ticket calls them. */
export function scopeLabels(granteeType: string, keys: readonly string[]): string[] {
  const { scopes } = templateOf(granteeType);
  const ofMirrors: Record<string, string | undefined> = VIROZA_SCOPE_LABEL;
  return keys.map(
    (key) => scopes.find((scope) => scope.key === key)?.label ?? entryIn(ofMirrors, key) ?? key,
  );
}
