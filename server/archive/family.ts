import { textOf } from '@/core/requests/replyFields';
import type { Call } from '../core/area';
import { forgottenRecords, type OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import type { Profile } from './profile';
import type { ArchiveOutline } from '@/core/profiles/lifeRecords';
import { outlineOf } from './outline';
import { hiddenItems, sharedWithFamily, type FamilyView } from './sharedParts';

/** The id under which the user's own entry stands among the family. */
export const SELF = 'self';

/** A relative as the user has entered them, or as they joined by invitation: those have an account. */
export type FamilyMember = {
  name: string;
  relation: string;
  gender?: '男' | '女';
  birthTime?: string;
  birthPlace?: string;
  currentPlace?: string;
  calendar?: '公历' | '农历';
  userId?: string;
  /** What they are to the user by their own word; the user may call them otherwise. */
  joinedAs?: string;
  /** What the user had written of them before they joined. It holds as long as they share nothing themselves. */
  enteredAs?: FamilyMember;
};

export const familyOf = (own: OwnRecords) => own.many<FamilyMember>('family');

/** What the archive holds of a relative whom the user has entered by hand. */
export const recordsFor = (own: OwnRecords, memberId: string): OwnRecords => own.under(`family/${memberId}`);

/** What somebody calls those whose family they have joined, by the ids of their accounts. */
export const hostNames = (own: OwnRecords) => own.many<Pick<FamilyMember, 'name' | 'relation'>>('host-names');

/** Whose family somebody has joined is a relative of theirs, too. They go by the id of their account. */
export function hostOf({ records }: Pick<Call, 'records'>, userId: string, hostId: string) {
  const [joined] = familyOf(records.of(hostId)).list({ with: { userId } });
  const { name = selfOf(records.of(hostId)).name, relation = '家人' } =
    hostNames(records.of(userId)).find(hostId) ?? {};
  return joined && { id: hostId, userId: hostId, name, relation, joinedAs: joined.relation };
}

/** One of the user's family, or whose family the user has joined. Ends the request when there is none. */
export const memberOf = (call: Call, id: string): FamilyMember & { id: string } =>
  familyOf(call.mine).find(id) ?? hostOf(call, call.userId, id) ?? refuse(404, '没有找到这条记录');

/** The words by which people call whom they are married to, the app's own among them. */
export const SPOUSE_RELATION = /^(配偶|老公|老婆|丈夫|妻子|爱人)$/;

/** Whether a relative lets the user see more of them than name and relation. */
export function isShared(
  { records }: Pick<Call, 'records'>,
  { userId, relation, joinedAs = relation }: FamilyMember,
): boolean {
  if (!userId) return true;
  const { familyView = 'self' } = records.of(userId).one<FamilyView>('privacy').read() ?? {};
  return familyView === 'all' || (familyView === 'spouse' && SPOUSE_RELATION.test(joinedAs));
}

/** Whether somebody reads what another shows their family, in whichever direction they have joined. */
export const isReadBy = ({ records }: Pick<Call, 'records'>, reader: string, userId: string): boolean =>
  [hostOf({ records }, reader, userId), ...familyOf(records.of(reader)).list({ with: { userId } })].some(
    (member) => member && isShared({ records }, member),
  );

/** Whether the user reads of this relative what they wrote themselves. */
export const isWrittenByUser = (call: Pick<Call, 'records'>, member: FamilyMember): boolean =>
  !member.userId || (!!member.enteredAs && !isShared(call, member));

/** Somebody whose health the user may see, with what the archive holds of them. */
export type Person = FamilyMember & {
  id: string;
  isSelf: boolean;
  avatar?: string;
  own: OwnRecords;
  /** Items of their archive that they have made invisible to the user. */
  hides?: readonly string[];
  /** What they show in outline. */
  outline?: ArchiveOutline;
};

/**
 * The person whom a request names by `memberId`: without one it is the user. Ends the
 * request when they are not of the user's family, do not share their health, or would have it written by another.
 */
export function memberAsked(call: Call, id: unknown = SELF, use: 'read' | 'write' = 'read'): Person {
  if (id === SELF || id === '') return selfOf(call.mine);
  const { enteredAs, ...member } = memberOf(call, textOf(id));
  if (isWrittenByUser(call, { ...member, enteredAs })) {
    return { ...enteredAs, ...member, isSelf: false, own: recordsFor(call.mine, member.id) };
  }
  if (!isShared(call, member)) refuse(403, '对方还没有授权查看健康档案');
  if (use === 'write') refuse(403, '这份档案由对方自己填写');
  const theirs = call.records.of(member.userId!);
  return {
    ...selfOf(sharedWithFamily(theirs)),
    ...member,
    isSelf: false,
    hides: hiddenItems(theirs),
    outline: outlineOf(theirs),
  };
}

const NOBODY: Person = { id: '', name: '', relation: '', isSelf: false, own: forgottenRecords() };

/** The fields of a reply that tell of an item under another name than its own. */
const ALSO_TOLD_BY: Readonly<Record<string, readonly string[]>> = {
  constitution: ['constitutionColor'],
  emotions: ['emotionDetail'],
  meridian: ['meridianSummary', 'ziwu'],
};

/** What is reckoned of a person, field by field. What they hide is told as of somebody of whom nothing is known. */
export function toldOf<Told extends object>(person: Person, tell: (person: Person) => Told): Told {
  const told = tell(person);
  const hidden = person.hides?.flatMap((item) => [item, ...(ALSO_TOLD_BY[item] ?? [])]);
  if (!hidden?.some((field) => field in told)) return told;
  const open = Object.entries(told).filter(([field]) => !hidden.includes(field));
  const unknown = Object.entries(tell(NOBODY)).filter(([field]) => hidden.includes(field));
  return Object.fromEntries([...open, ...unknown]) as Told;
}

export function selfOf(own: OwnRecords): Person {
  const { nickname, gender, avatar, birth_time, birth_region, current_region } =
    own.one<Profile>('profile').read() ?? {};
  return {
    id: SELF,
    isSelf: true,
    name: nickname || '本人',
    relation: '本人',
    gender: gender as FamilyMember['gender'],
    avatar,
    birthTime: birth_time,
    birthPlace: birth_region,
    currentPlace: current_region,
    own,
  };
}
