import type { Call } from '../core/area';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { familyOf } from './family';
import type { Profile } from './profile';

const OPEN_MS = 86_400_000;
const MOST_MEMBERS = 20;

const invitationOf = (own: OwnRecords) => own.one<{ openedAt: number }>('family-invitation');

/** The code that relatives scan holds only whose family it is, so it counts for a day after it was last shown. */
export const openInvitation = (own: OwnRecords) => invitationOf(own).write({ openedAt: Date.now() });

/** Puts the caller into somebody's family; `relation` is what they are to the inviter. They share nothing yet. */
export function joinFamily(call: Call, inviterId: string, relation: string) {
  const { accounts, records, userId, mine } = call;
  if (inviterId === userId) refuse(409, '不能加入自己的家庭档案');
  const host = records.of(inviterId);
  const { openedAt = 0 } = invitationOf(host).read() ?? {};
  if (!accounts.byId(inviterId) || Date.now() - openedAt > OPEN_MS) {
    refuse(410, '邀请已过期，请对方重新打开邀请页');
  }
  const inviterName = host.one<Profile>('profile').read()?.nickname ?? '';
  const family = familyOf(host);
  const already = family.list().some((member) => member.userId === userId);
  if (already) return { inviterName, already };
  if (family.count() >= MOST_MEMBERS) refuse(409, `一个家庭最多 ${MOST_MEMBERS} 人`);
  family.put({ name: mine.one<Profile>('profile').read()?.nickname || '亲友', relation, userId });
  return { inviterName, already };
}
