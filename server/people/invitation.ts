import type { Call } from '../core/area';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { joinAsRelative } from './childsFamily';
import { isOfFamily } from './enterFamily';
import type { Profile } from '../archive/profile';

const OPEN_MS = 86_400_000;

const invitationsOf = (own: OwnRecords) => own.many<object>('family-invitations');

const isOpen = ({ created_at }: { created_at: string }) => Date.now() - Date.parse(created_at) <= OPEN_MS;

/**
 * The code that relatives scan, for a day. Everybody in the community can learn whose id is whose, so it holds a word
 * that nobody can guess.
 */
export function openInvitation({ userId, mine }: Call) {
  const invitations = invitationsOf(mine);
  for (const invitation of invitations.list()) if (!isOpen(invitation)) invitations.remove(invitation.id);
  return { code: `${userId}.${invitations.put({}).id}` };
}

/** Whoever has just been parted from must not come back by a code that is still open. */
export function closeInvitations(own: OwnRecords) {
  for (const { id } of invitationsOf(own).list()) invitationsOf(own).remove(id);
}

/** Whose family a code opens, for who holds it. Ends the request when it opens none any more. */
export function invitationBy({ accounts, people, records, userId }: Call, code: string) {
  const [inviterId, word = ''] = code.split('.');
  const host = records.of(inviterId);
  const invitation = invitationsOf(host).find(word);
  const isWelcome = !people.isSilenced({ from: userId, to: inviterId });
  if (!accounts.byId(inviterId) || !invitation || !isOpen(invitation) || !isWelcome) {
    refuse(410, '邀请已过期，请对方重新打开邀请页');
  }
  return {
    inviterId,
    host,
    inviterName: host.one<Profile>('profile').read()?.nickname ?? '',
    invitedAt: invitation?.created_at,
  };
}

/**
 * Puts the caller into the family of whoever showed them the code, at once or when a child's relatives have agreed. They
 * share nothing yet.
 */
export function joinFamily(call: Call, code: string, relation: string) {
  const { userId } = call;
  const { inviterId, host, inviterName, invitedAt } = invitationBy(call, code);
  if (inviterId === userId) refuse(409, '不能加入自己的家庭档案');
  const already = isOfFamily(host, userId);
  const joined = joinAsRelative(call, { hostId: inviterId, guestId: userId, relation }, { invitedAt });
  return {
    inviterId,
    inviterName,
    already,
    isWaiting: joined.isWaiting,
    asked: joined.asked.map(call.people.nameOf).filter(Boolean),
  };
}

/** Those whose family the user has joined. */
export const hostsOf = ({ records, userId }: Pick<Call, 'records' | 'userId'>) =>
  records.ownersWith('family', { userId }).map((id) => ({
    id,
    name: records.of(id).one<Profile>('profile').read()?.nickname ?? '',
    communityId: id,
  }));
