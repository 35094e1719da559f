import type { Notice } from '../api/notifications';
import type { Call } from '../core/area';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { bringIn } from '../tables/feedPosts';
import { familyOf } from './family';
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

const isOfFamily = (own: OwnRecords, userId: string) => familyOf(own).count({ with: { userId } }) > 0;

/** Puts the caller into the family of whoever showed them the code; `relation` is what they are to the inviter. They share nothing yet. */
export function joinFamily(call: Call, code: string, relation: string) {
  const { accounts, db, people, records, userId, mine } = call;
  const [inviterId, word = ''] = code.split('.');
  if (inviterId === userId) refuse(409, '不能加入自己的家庭档案');
  const host = records.of(inviterId);
  const invitation = invitationsOf(host).find(word);
  const isWelcome = !people.isSilenced({ from: userId, to: inviterId });
  if (!accounts.byId(inviterId) || !invitation || !isOpen(invitation) || !isWelcome) {
    refuse(410, '邀请已过期，请对方重新打开邀请页');
  }
  const inviterName = host.one<Profile>('profile').read()?.nickname ?? '';
  const family = familyOf(host);
  const already = isOfFamily(host, userId);
  if (already) return { inviterName, already };
  if (family.count() >= MOST_MEMBERS) refuse(409, `一个家庭最多 ${MOST_MEMBERS} 人`);
  const name = mine.one<Profile>('profile').read()?.nickname || '亲友';
  family.put({ name, relation, userId });
  // They write to one another there.
  for (const id of [inviterId, userId]) bringIn(db, id);
  announce(host, [name, relation]);
  return { inviterName, already };
}

/** Those whose family the user has joined, and who are not of the user's own. */
export const hostsOf = ({ records, userId, mine }: Call) =>
  records
    .ownersWith('family', { userId })
    .filter((host) => !isOfFamily(mine, host))
    .map((id) => ({
      id,
      name: records.of(id).one<Profile>('profile').read()?.nickname ?? '',
      communityId: id,
    }));

/** A code can be passed on: the host sees at once who came by it. */
const announce = (host: OwnRecords, who: string[]) =>
  host.many<Notice>('notices').put({
    title: '有人加入了您的家庭档案',
    summary: '对方扫描了您的家庭邀请码，请确认是您认识的人。',
    content: `${who.filter(Boolean).join(' · ')}\n如果不认识对方，请在家庭档案里将其移除。`,
    category: 'archive',
    sender: '生命档案',
    read: false,
  });
