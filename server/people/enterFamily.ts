import type { Call } from '../core/area';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { reunite } from './parted';
import { tellOfFamily } from './tellOfFamily';
import { isKin, type Kin } from '../person/kin';
import { bringIn } from '../tables/feedPosts';
import { familyOf, hostNames, isReadBy, type FamilyMember } from '../archive/family';
import type { Profile } from '../archive/profile';

const MOST_MEMBERS = 20;

/** Whoever joins without a name. As soon as they have one, they are called by it. */
const UNNAMED = '亲友';

/** How the host calls somebody of their family; undefined where they have only joined without a name. */
export const nameInFamily = (own: OwnRecords, userId: string): string | undefined =>
  familyOf(own)
    .list({ with: { userId } })
    .map(({ name }) => name)
    .find((name) => name !== UNNAMED) ?? hostNames(own).find(userId)?.name;

/** `relation` is what the guest is to the host. */
export type Joining = { hostId: string; guestId: string; relation: string };

export const isOfFamily = (own: OwnRecords, userId: string) => familyOf(own).count({ with: { userId } }) > 0;

type Services = Pick<Call, 'db' | 'records' | 'people'>;

export function enterFamily(services: Services, joining: Joining) {
  const { db, records } = services;
  const { hostId, guestId: userId, relation } = joining;
  const host = records.of(hostId);
  const family = familyOf(host);
  if (isOfFamily(host, userId)) return;
  const name = records.of(userId).one<Profile>('profile').read()?.nickname || UNNAMED;
  const known = knownByHand(family.list({ oldestFirst: true }), { name, relation });
  if (known) {
    const { id, created_at: _, updated_at: __, ...enteredAs } = known;
    family.put({ name: known.name, relation: known.relation, userId, joinedAs: relation, enteredAs }, { id });
  } else {
    if (family.count() >= MOST_MEMBERS) refuse(409, `一个家庭最多 ${MOST_MEMBERS} 人`);
    family.put({ name, relation, userId });
  }
  // They write to one another there.
  for (const id of [hostId, userId]) bringIn(db, id);
  reunite(records, hostId, userId);
  announce(services, joining);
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

/** A code can be passed on: the host sees at once who came by it. */
function announce(services: Services, { hostId, guestId, relation }: Joining) {
  const isReading = isReadBy(services, guestId, hostId);
  tellOfFamily(services, hostId, {
    title: '有人加入了您的家庭档案',
    text: '对方扫描了您的家庭邀请码，请确认是您认识的人。',
    more: [
      ...(isReading ? ['您的健康数据对家人可见，对方现在也能看到。'] : []),
      '如果不认识对方，请在家庭档案里将其移除。',
    ],
    who: [guestId],
    relation,
    about: guestId,
    isMereChange: !isReading,
  });
}
