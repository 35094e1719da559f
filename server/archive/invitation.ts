import type { Call } from '../core/area';
import { noticesOf } from '../core/notices';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { bringIn } from '../tables/feedPosts';
import { isKin, type Kin } from '../person/kin';
import { familyOf, type FamilyMember } from './family';
import type { Profile } from './profile';

const OPEN_MS = 86_400_000;
const MOST_MEMBERS = 20;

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

const isOfFamily = (own: OwnRecords, userId: string) => familyOf(own).count({ with: { userId } }) > 0;

/** Whose family a code opens, for who holds it. Ends the request when it opens none any more. */
export function invitationBy({ accounts, people, records, userId }: Call, code: string) {
  const [inviterId, word = ''] = code.split('.');
  const host = records.of(inviterId);
  const invitation = invitationsOf(host).find(word);
  const isWelcome = !people.isSilenced({ from: userId, to: inviterId });
  if (!accounts.byId(inviterId) || !invitation || !isOpen(invitation) || !isWelcome) {
    refuse(410, '邀请已过期，请对方重新打开邀请页');
  }
  return { inviterId, host, inviterName: host.one<Profile>('profile').read()?.nickname ?? '' };
}

/** Puts the caller into the family of whoever showed them the code; `relation` is what they are to the inviter. They share nothing yet. */
export function joinFamily(call: Call, code: string, relation: string) {
  const { db, userId, mine } = call;
  const { inviterId, host, inviterName } = invitationBy(call, code);
  if (inviterId === userId) refuse(409, '不能加入自己的家庭档案');
  const family = familyOf(host);
  const already = isOfFamily(host, userId);
  if (already) return { inviterName, already };
  const name = mine.one<Profile>('profile').read()?.nickname || '亲友';
  const known = knownByHand(family.list({ oldestFirst: true }), { name, relation });
  if (known) {
    const { id, created_at: _, updated_at: __, ...enteredAs } = known;
    family.put({ name: known.name, relation: known.relation, userId, joinedAs: relation, enteredAs }, { id });
  } else {
    if (family.count() >= MOST_MEMBERS) refuse(409, `一个家庭最多 ${MOST_MEMBERS} 人`);
    family.put({ name, relation, userId });
  }
  // They write to one another there.
  for (const id of [inviterId, userId]) bringIn(db, id);
  announce(host, [name, relation]);
  return { inviterName, already };
}

/** Of these there is one at most. */
const ONLY_ONE: readonly Kin[] = ['爸爸', '妈妈', '爱人', '爷爷', '奶奶', '外公', '外婆'];

/** Who was written down by hand and is surely the one who now joins. */
function knownByHand<Known extends FamilyMember>(
  family: readonly Known[],
  { name, relation }: { name: string; relation: string },
): Known | undefined {
  const byHand = family.filter((member) => !member.userId);
  const only = ONLY_ONE.find((kin) => isKin(relation, kin));
  return (
    byHand.find((member) => member.name === name) ??
    (only && byHand.find((member) => isKin(member.relation, only)))
  );
}

/** Those whose family the user has joined. */
export const hostsOf = ({ records, userId }: Pick<Call, 'records' | 'userId'>) =>
  records.ownersWith('family', { userId }).map((id) => ({
    id,
    name: records.of(id).one<Profile>('profile').read()?.nickname ?? '',
    communityId: id,
  }));

/** A code can be passed on: the host sees at once who came by it. */
const announce = (host: OwnRecords, who: string[]) =>
  noticesOf(host).put({
    title: '有人加入了您的家庭档案',
    summary: '对方扫描了您的家庭邀请码，请确认是您认识的人。',
    content: `${who.filter(Boolean).join(' · ')}\n如果不认识对方，请在家庭档案里将其移除。`,
    category: 'archive',
    sender: '生命档案',
    read: false,
  });
