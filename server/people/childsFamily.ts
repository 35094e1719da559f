import type { Call } from '../core/area';
import { dropEnded } from '../core/dropEnded';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { guardiansOf } from './childsRelatives';
import { hasHeardNo, keepApart, reunite, whyApart } from './parted';
import { tellOfFamily } from './tellOfFamily';
import { enterFamily, isOfFamily, type Joining } from './enterFamily';
import { familyOf } from '../archive/family';
import { hasJustLostAll, whoDecides } from './whoDecides';

/** Somebody and a child who would become relatives. */
type Wish = Joining & {
  /** By whose family: both belong to it, or will. */
  viaId?: string;
};

/** It lies among the child's records. */
type Request = Wish & { expiresAt: number; agreed: readonly string[] };

const WAITS_MS = 7 * 86_400_000;

const requestsOf = (own: OwnRecords) => own.many<Request>('family-requests');

const otherThan = (childId: string, { hostId, guestId }: Joining) => (childId === hostId ? guestId : hostId);

type Services = Pick<Call, 'db' | 'records' | 'people'>;

const decidersFor = (services: Services, childId: string, wish: Wish & { created_at?: string }) =>
  whoDecides(services, {
    childId,
    otherId: otherThan(childId, wish),
    viaId: wish.viaId,
    since: wish.created_at,
  });

/** Gives who is asked: nobody where a child has no relatives yet. */
function ask(services: Services, childId: string, wish: Wish, agreed: readonly string[] = []): string[] {
  const { records } = services;
  const deciders = decidersFor(services, childId, wish);
  if (!deciders.length) return deciders;
  const requests = requestsOf(records.of(childId));
  dropEnded(requests);
  const id = `${wish.hostId}.${wish.guestId}`;
  const isNew = !requests.find(id);
  requests.put({ ...wish, agreed, expiresAt: Date.now() + WAITS_MS }, { id });
  const other = otherThan(childId, wish);
  for (const relative of isNew ? deciders : []) {
    tellOfFamily(services, relative, {
      title: '有人想成为孩子的家人',
      who: [childId, other],
      text: '只有您或孩子的另一位家人同意后，对方才能联系孩子。请在打开澄岚时出现的提示里回答。',
      about: other,
    });
  }
  return deciders;
}

/** `asked` are those whose word somebody still needs: to belong to the family at all, or to be a child's relative there. */
type Joined = { isWaiting: boolean; asked: string[] };

/**
 * Puts somebody into a family. A child's first relative comes at once; from then on its family grows with its family's
 * knowledge, so that nobody becomes "mum" by a code that the child, or its grandmother, has shown. A no holds for a week,
 * or until a relative opens another code (`invitedAt`).
 */
export function joinAsRelative(
  services: Services,
  joining: Joining,
  { agreed = [], by, invitedAt }: { agreed?: readonly string[]; by?: string; invitedAt?: string } = {},
): Joined {
  const { records, people } = services;
  const { hostId, guestId } = joining;
  const known = people.relativesOf(guestId);
  if (isOfFamily(records.of(hostId), guestId)) {
    return { isWaiting: false, asked: askForChildren(services, joining, { known, invitedAt }) };
  }
  const isNew = people.tieOf({ from: guestId, to: hostId }) !== 'relative';
  const children = isNew ? [guestId, hostId].filter(people.isChild) : [];
  for (const childId of children.filter((id) => !agreed.includes(id))) {
    const otherId = otherThan(childId, joining);
    if (hasJustLostAll(services, { childId, otherId })) refuse(409, LEFT_ALONE);
    if (hasHeardNo(records, childId, otherId) && decidersFor(services, childId, joining).length)
      refuse(409, REFUSED.text);
    const asked = ask(services, childId, joining, agreed);
    if (asked.length) return { isWaiting: true, asked };
  }
  const tellers = children.map((childId) => tellingGuardians(services, childId, joining));
  enterFamily(services, joining);
  const asked = askForChildren(services, joining, { known, by, invitedAt });
  const told = tellers.flatMap((tell) => tell(by));
  if (!people.isChild(guestId)) tellGrownUps(services, joining, [...known, ...asked, ...told]);
  return { isWaiting: false, asked };
}

/** Who joins a family is no relative yet of the children in it. */
function askForChildren(
  services: Services,
  { hostId, guestId, relation }: Joining,
  { known, by, invitedAt }: { known: readonly string[]; by?: string; invitedAt?: string },
): string[] {
  const { records, people } = services;
  const members = familyOf(records.of(hostId))
    .list()
    .flatMap(({ userId }) => userId ?? [])
    .filter((id) => id !== guestId && !known.includes(id));
  const isKeptFromChild = (id: string) =>
    members.some((child) => people.isChild(child) && whyApart(records, child, id));
  const asked = members.flatMap((member) => {
    const [child, other] = people.isChild(member) ? [member, guestId] : [guestId, member];
    // A child who joins finds those who were there before, but for whom another child there is kept from.
    if (!people.isChild(child) || (other === member && !isKeptFromChild(other))) return [];
    if (hasHeardNo(records, child, other, invitedAt)) return [];
    const wish = {
      hostId: child,
      guestId: other,
      relation: other === guestId ? relation : '',
      viaId: hostId,
    };
    if (by && decidersFor(services, child, wish).includes(by)) {
      reunite(records, child, other);
      return [];
    }
    const deciders = ask(services, child, wish);
    if (deciders.length) keepApart(records, child, other, { isRefused: false });
    return deciders;
  });
  return [...new Set(asked)];
}

/**
 * Tells a child's grown-ups whom it has as relatives now: those who were asked, whoever had kept them away, and who has come
 * along. Begun before it happens; who has agreed `by` themselves knows it.
 */
function tellingGuardians(services: Services, childId: string, wish: Wish) {
  const { records, people } = services;
  const before = people.relativesOf(childId);
  const keeper = whyApart(records, childId, otherThan(childId, wish))?.by;
  const asked = decidersFor(services, childId, wish);
  return (by?: string): string[] => {
    const isNew = (id: string) => !before.includes(id);
    const told = guardiansOf(services, childId)
      .filter((id) => isNew(id) || id === keeper || asked.includes(id))
      .filter((id) => ![wish.hostId, wish.guestId, by].includes(id));
    for (const id of told) {
      tellOfFamily(services, id, {
        title: '孩子有了新的家人',
        who: [childId, ...people.relativesOf(childId).filter(isNew)],
        text: '孩子现在能和这些人互相联系。有不认识的，请在孩子手机的家庭档案里移除。',
      });
    }
    return told;
  };
}

/** Calls, pictures and alerts of the newcomer are open to all of them from now on. */
function tellGrownUps(services: Services, { hostId, guestId, relation }: Joining, told: readonly string[]) {
  const { people } = services;
  for (const id of people.relativesOf(guestId)) {
    if (id === hostId || told.includes(id) || people.isChild(id)) continue;
    tellOfFamily(services, id, {
      title: '家里来了新成员',
      who: [guestId],
      relation,
      text: '对方扫了一位家人的邀请码，现在也能给您写消息、打电话。不认识的话，可以不再接收。',
      about: guestId,
      isMereChange: true,
    });
  }
}

/** What the caller is asked, for the children among their relatives. */
export const familyRequests = (call: Call) => {
  const { people, userId } = call;
  const children = people.isChild(userId) ? [] : people.relativesOf(userId).filter(people.isChild);
  return children.flatMap((childId) =>
    openRequestsOf(call, childId)
      .filter((request) => decidersFor(call, childId, request).includes(userId))
      .map((request) => ({
        id: request.id,
        childId,
        childName: people.nameOf(childId),
        name: people.nameTo({ from: otherThan(childId, request), to: userId }),
        relation: childId === request.hostId ? request.relation : '',
        viaName: request.viaId && people.nameOf(request.viaId),
        others: request.viaId || childId === request.hostId ? [] : comingAlong(call, request),
      })),
  );
};

/** A child who joins somebody's family finds the others there, too. */
const comingAlong = ({ records, people }: Services, { hostId, guestId }: Joining): string[] =>
  familyOf(records.of(hostId))
    .list()
    .flatMap(({ userId }) => userId ?? [])
    .filter((id) => people.tieOf({ from: id, to: guestId }) !== 'relative')
    .map(people.nameOf)
    .filter(Boolean);

/** Whoever has found another way to the child needs no answer any more, nor who has left the family by which they came. */
const openRequestsOf = ({ records, people }: Services, childId: string) =>
  requestsOf(records.of(childId))
    .list()
    .filter(
      ({ expiresAt, hostId, guestId, viaId }) =>
        expiresAt > Date.now() &&
        people.tieOf({ from: hostId, to: guestId }) !== 'relative' &&
        (!viaId || isOfFamily(records.of(viaId), guestId)),
    );

/** For whose answer the caller waits, by their names. */
export const waitedFor = (call: Call): string[] => {
  const { records, people, userId } = call;
  const children = ['hostId', 'guestId'].flatMap((field) =>
    records.ownersWith('family-requests', { [field]: userId }),
  );
  const asked = children.flatMap((childId) =>
    openRequestsOf(call, childId)
      .filter(({ hostId, guestId }) => [hostId, guestId].includes(userId))
      .flatMap((request) => decidersFor(call, childId, request)),
  );
  return [...new Set(asked)].filter((id) => id !== userId).map(people.nameOf);
};

export function answerFamilyRequest(call: Call, id: string, childId: string, isWelcome: boolean) {
  const { records, people, userId } = call;
  const request = openRequestsOf(call, childId).find((one) => one.id === id);
  const isAsked = request && !people.isChild(userId) && decidersFor(call, childId, request).includes(userId);
  if (!isAsked) return refuse(404, '没有找到这条记录');
  const { hostId, guestId, relation, viaId } = request;
  const otherId = otherThan(childId, request);
  // They may have scanned each other's codes: one answer is for both.
  const requests = requestsOf(records.of(childId));
  for (const one of requests.list()) if (otherThan(childId, one) === otherId) requests.remove(one.id);
  if (!isWelcome) keepApart(records, childId, otherId, { isRefused: true, hadSettled: false });
  else if (viaId) {
    const tell = tellingGuardians(call, childId, request);
    reunite(records, childId, otherId);
    tell(userId);
  }
  // The other may be a child as well, with a family of its own.
  else {
    const agreed = [...request.agreed, childId];
    if (joinAsRelative(call, { hostId, guestId, relation }, { agreed, by: userId }).isWaiting) return;
  }
  const news = isWelcome ? AGREED : REFUSED;
  // A name can be a sentence: of whom its relatives keep away, a child reads none.
  tellOfFamily(call, childId, { ...news, who: isWelcome ? [otherId] : [] });
  tellOfFamily(call, otherId, { ...news, who: isWelcome || !viaId ? [childId] : [] });
}

const AGREED = { title: '你们现在是家人了', text: '孩子的家人已经同意，你们可以互相写消息、打电话了。' };
const LEFT_ALONE = '孩子刚刚没有了家人。为了安全，以前的家人现在就可以扫码回来，其他人请过一天再扫。';
const REFUSED = { title: '没有成为家人', text: '孩子的家人没有同意。如有疑问，请直接联系孩子的父母。' };
