import { createHash, randomBytes } from 'node:crypto';
import { entryIn } from '@/almanac/entryIn';
import { GRANTEE_LABEL, templateOf, type GrantDuration } from '@/authorization/grants/granteeTemplates';
import { textOf, textsOf } from '@/core/requests/replyFields';
import { familyOf } from '../archive/family';
import { hostsOf } from '../people/invitation';
import type { Call } from '../core/area';
import { SERVICE, type Kept, type OwnRecords, type RecordStore } from '../core/records';
import { refuse } from '../core/refuse';

/** What a user lets somebody see, and until when. It lies among the user's own records. */
export type Grant = {
  grantee_type: string;
  grantee_name: string;
  grantee_org?: string;
  relation?: string;
  purpose?: string;
  scopes: readonly string[];
  duration: string;
  /** It waits where a child has given it, until one of its relatives agrees. */
  status: 'active' | 'waiting' | 'revoked';
  /** ISO 8601; null for one without an end. */
  expires_at: string | null;
  source: 'manual' | 'qr' | 'store' | 'mirror' | 'guardian';
  /** The relative to whom it was given by hand, as the user's family knows them. */
  member_id?: string;
  /** It was given to somebody whose family the user has joined, and ends when they part. */
  isToHost?: boolean;
  /** Whose records say that they may read: an account's, or a store's. Nobody reads by a grant to a mere name. */
  reader?: string;
  /** Part of the addresses of the photos that were granted: they open as long as the grant holds. */
  photoPass?: string;
};

const HOUR_MS = 3_600_000;
const LASTS: Record<GrantDuration, number | null> = {
  once: 12 * HOUR_MS,
  '7d': 7 * 24 * HOUR_MS,
  '30d': 30 * 24 * HOUR_MS,
  long: null,
};

export const isDuration = (value: unknown): value is GrantDuration =>
  typeof value === 'string' && Object.hasOwn(LASTS, value);

/** When a grant ends that begins at `start`. */
export const endOfGrant = (duration: GrantDuration, start = Date.now()): number | null =>
  LASTS[duration] && start + LASTS[duration];

const STORE = 'store:';
export const storeReader = (storeId: string) => `${STORE}${storeId}`;
export const storeOf = (reader: string) => reader.slice(STORE.length);

export const grantsOf = (own: OwnRecords) => own.many<Grant>('grants');

export const isInForce = ({ status, expires_at }: Pick<Grant, 'status' | 'expires_at'>): boolean =>
  status === 'active' && (!expires_at || Date.parse(expires_at) >= Date.now());

type AuditEntry = { action: 'grant' | 'revoke'; detail: { grantee_name: string } };

export const auditOf = (own: OwnRecords) => own.many<AuditEntry>('grant-audit');

const note = (own: OwnRecords, action: AuditEntry['action'], { grantee_name }: Grant) =>
  void auditOf(own).put({ action, detail: { grantee_name } });

const receivedBy = (records: RecordStore, reader: string) =>
  records.of(reader).many<{ from: string }>('received-grants');

const photoPasses = (records: RecordStore) =>
  records.of(SERVICE).many<{ from: string; grantId: string }>('photo-passes');

export type NewGrant = Omit<Grant, 'status' | 'expires_at' | 'photoPass'> & { expiresAt: number | null };

/** What people give in the app goes by `giveAsOwner`. */
export function giveGrant(
  records: RecordStore,
  userId: string,
  { expiresAt, ...grant }: NewGrant & Partial<Pick<Grant, 'status'>>,
  id?: string,
): Kept<Grant> {
  const own = records.of(userId);
  const expires_at = expiresAt === null ? null : new Date(expiresAt).toISOString();
  const { reader, scopes } = grant;
  const photoPass = reader && scopes.includes('yuanwen') ? randomBytes(24).toString('hex') : undefined;
  const given = grantsOf(own).put({ status: 'active', ...grant, expires_at, photoPass }, { id });
  if (reader) receivedBy(records, reader).put({ from: userId }, { id: given.id });
  if (photoPass) photoPasses(records).put({ from: userId, grantId: given.id }, { id: photoPass });
  note(own, 'grant', given);
  return given;
}

/** From now on its reader reads nothing, by no other grant either: that is what the user is promised. */
export function endGrant(own: OwnRecords, id: string) {
  const grant = grantsOf(own).get(id);
  if (grant.status === 'revoked') return;
  const isToSame = (other: Grant) => isInForce(other) && !!grant.reader && other.reader === grant.reader;
  for (const other of [grant, ...grantsOf(own).list().filter(isToSame)]) {
    grantsOf(own).patch(other.id, { status: 'revoked' });
  }
  note(own, 'revoke', grant);
}

/** Ends all that this reader has been granted. */
export function endGrantsTo(own: OwnRecords, reader: string) {
  const inForce = grantsOf(own)
    .list()
    .find((grant) => grant.reader === reader && isInForce(grant));
  if (inForce) endGrant(own, inForce.id);
}

/**
 * Who reads by a grant now. One that was written for a relative ends when they leave the family; an older one knows them
 * by name alone, and where somebody else bears that name too, nobody can tell for whom it was meant.
 */
export function readerOf(own: OwnRecords, { source, reader, member_id, grantee_name, isToHost }: Grant) {
  if (source !== 'manual' || !reader || isToHost) return reader;
  const family = familyOf(own).list();
  const isMeant = member_id
    ? family.some(({ id, userId }) => id === member_id && userId === reader)
    : family.some(({ userId }) => userId === reader) &&
      family.every(({ name, userId }) => name !== grantee_name || userId === reader);
  return isMeant ? reader : undefined;
}

/** The grants in force by which somebody reads this owner's health. */
export const readersOf = (own: OwnRecords): Kept<Grant>[] =>
  grantsOf(own)
    .list()
    .filter((grant) => isInForce(grant) && !!readerOf(own, grant));

/** The grants in force by which this account or store may read, the newest first. */
export function receivedGrants(records: RecordStore, reader: string) {
  return receivedBy(records, reader)
    .list()
    .flatMap(({ id, from }) => {
      const own = records.of(from);
      const grant = grantsOf(own).find(id);
      return grant && isInForce(grant) && readerOf(own, grant) === reader ? [{ ...grant, from }] : [];
    });
}

/** What a photo is called under a pass: by its own name it would open without one, and for ever. */
export const nameUnderPass = (pass: string, photoId: string) =>
  createHash('sha256').update(`${pass}/${photoId}`).digest('hex');

/** Whose photos a pass opens now. */
export function photoOwner(records: RecordStore, pass: string): string | undefined {
  const { from, grantId } = photoPasses(records).find(pass) ?? {};
  const own = from && records.of(from);
  const grant = own && grantId ? grantsOf(own).find(grantId) : undefined;
  return own && grant && isInForce(grant) && readerOf(own, grant) ? from : undefined;
}

const LONGEST = 60;
const LONGEST_PURPOSE = 200;

/** A grant as it is written by hand: to a relative of the user's family, or to the name of somebody outside the app. */
export function writtenGrant(call: Call): NewGrant {
  const { mine, body } = call;
  const text = (field: string, longest = LONGEST) => textOf(body[field]).trim().slice(0, longest);
  const purpose = text('purpose', LONGEST_PURPOSE);
  const type = text('grantee_type');
  if (!entryIn(GRANTEE_LABEL, type)) refuse(400, '请选择被授权方类型');
  const name = text('grantee_name') || refuse(400, '请填写被授权方名称');
  if (templateOf(type).requirePurpose && !purpose) refuse(400, '该类授权必须填写授权用途');
  const { duration } = body;
  if (!isDuration(duration)) return refuse(400, '请选择授权时效');
  const memberId = type === 'family' ? text('member_id') : '';
  const host = hostsOf(call).find(({ id }) => id === memberId);
  const relative = memberId && !host ? familyOf(mine).get(memberId) : undefined;
  return {
    grantee_type: type,
    grantee_name: name,
    grantee_org: text('grantee_org'),
    relation: text('relation'),
    purpose,
    scopes: someScopesFor(type, body.scopes),
    duration,
    expiresAt: endOfGrant(duration),
    source: 'manual',
    member_id: relative?.id,
    reader: host?.id ?? relative?.userId,
    isToHost: !!host,
  };
}

/** Those of the wished scopes that can be granted to this kind of grantee. */
export function scopesFor(type: string, wished: unknown): string[] {
  const offered = templateOf(type).scopes.map(({ key }) => key);
  return [...new Set(textsOf(wished))].filter((key) => offered.includes(key));
}

export const someScopesFor = (type: string, wished: unknown): string[] => {
  const scopes = scopesFor(type, wished);
  return scopes.length ? scopes : refuse(400, '请至少勾选一项授权范围');
};
