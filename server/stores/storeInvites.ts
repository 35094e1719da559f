import { randomBytes } from 'node:crypto';
import { countAttempts } from '../accounts/attempts';
import { presentNetwork } from '../core/caller';
import { dropEnded } from '../core/dropEnded';
import { SERVICE, type RecordStore } from '../core/records';
import { refuse } from '../core/refuse';

/** Kept under the code itself. */
type Invite = { storeId: string; expiresAt: number };

const INVITE_MS = 86_400_000;

/** Whoever gets in reads what customers show the store. */
const wrong = countAttempts({ most: 100, forgetAfterMs: 3_600_000 });

const invitesIn = (records: RecordStore) => records.of(SERVICE).many<Invite>('store-invites');

/** A code with which one person can join the store's staff. */
export function issueInvite(records: RecordStore, storeId: string) {
  const invites = invitesIn(records);
  dropEnded(invites);
  const code = randomBytes(4).toString('hex').toUpperCase();
  const { expiresAt } = invites.put({ storeId, expiresAt: Date.now() + INVITE_MS }, { id: code });
  return { code, expires_at: expiresAt };
}

/** The store that a code opens. It does so once. */
export function takeInvite(records: RecordStore, code: string): string {
  const invites = invitesIn(records);
  if (!wrong.isLeft(presentNetwork())) refuse(429, '尝试次数过多，请一小时后再试');
  const invite = invites.find(code);
  if (!invite || invite.expiresAt < Date.now()) {
    wrong.take(presentNetwork());
    return refuse(410, '邀请码不存在或已失效，请向店主确认');
  }
  invites.remove(code);
  return invite.storeId;
}

export function endInvites(records: RecordStore, storeId: string) {
  for (const { id } of invitesIn(records).list({ with: { storeId } })) invitesIn(records).remove(id);
}
