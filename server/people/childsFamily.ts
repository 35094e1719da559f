import type { Call } from '../core/area';
import { dropEnded } from '../core/dropEnded';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { guardiansOf } from './childsRelatives';
import { keepApart, reunite, whyApart } from './parted';
import { tellOfFamily } from './tellOfFamily';
import { enterFamily, isOfFamily, type Joining } from './enterFamily';
import { familyOf } from '../archive/family';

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

/**
 * Who decides whether a child gets a relative. Whose family the newcomer has joined has let them in already: where there is
 * another grown-up, that one is asked, so that nobody comes to a child by talking to its grandmother alone.
 */
function decidersFor(services: Services, childId: string, wish: Wish): string[] {
  const all = guardiansOf(services, childId).filter((id) => id !== otherThan(childId, wish));
  const others = all.filter((id) => id !== wish.viaId);
  return others.length ? others : all;
}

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
 * knowledge, so that nobody becomes "mum" by a code that the child, or its grandmother, has shown. Who has long been the
 * child's relative comes back by its own code.
 */
export function joinAsRelative(
  services: Services,
  joining: Joining,
  { agreed = [], by }: { agreed?: readonly string[]; by?: string } = {},
): Joined {
  const { records, people } = services;
  const { hostId, guestId } = joining;
  const known = people.relativesOf(guestId);
  if (isOfFamily(records.of(hostId), guestId)) {
    return { isWaiting: false, asked: askForChildren(services, joining, { known, isAgain: true }) };
  }
  const apart = whyApart(records, hostId, guestId);
  const isNew = people.tieOf({ from: guestId, to: hostId }) !== 'relative';
  for (const child of isNew ? [guestId, hostId] : []) {
    const isBack = child === hostId && !!apart?.hadSettled;
    if (agreed.includes(child) || isBack || !people.isChild(child)) continue;
    if (apart?.isRefused) refuse(409, REFUSED.text);
    const asked = ask(services, child, joining, agreed);
    if (asked.length) return { isWaiting: true, asked };
  }
  enterFamily(services, joining);
  const asked = askForChildren(services, joining, { known, by });
  tellGrownUps(services, joining, [...known, ...asked]);
  return { isWaiting: false, asked };
}

/** Who joins a family is no relative yet of the children in it. Who comes `isAgain` may have waited in vain, or heard a no. */
function askForChildren(
  services: Services,
  { hostId, guestId, relation }: Joining,
  { known, by, isAgain }: { known: readonly string[]; by?: string; isAgain?: boolean },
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
    if (isAgain && whyApart(records, child, other)?.isRefused) return [];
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
    // Whom a relative invites is asked for anew, also after a no.
    if (deciders.length) keepApart(records, child, other, { isRefused: false });
    return deciders;
  });
  return [...new Set(asked)];
}

/** Calls, pictures and alerts of the newcomer are open to all of them from now on. */
function tellGrownUps(services: Services, { hostId, guestId, relation }: Joining, told: readonly string[]) {
  const { people } = services;
  const relatives = people.relativesOf(guestId);
  if (people.isChild(guestId)) {
    // The others of the family have come along.
    for (const id of relatives.length > 1 ? guardiansOf(services, guestId) : []) {
      tellOfFamily(services, id, {
        title: '孩子有了新的家人',
        who: [guestId, ...relatives],
        text: '孩子现在能和这些人互相联系。有不认识的，请在家庭档案里移除。',
      });
    }
    return;
  }
  for (const id of relatives) {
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

/** Whoever has found another way to the child needs no answer any more. */
const openRequestsOf = ({ records, people }: Services, childId: string) =>
  requestsOf(records.of(childId))
    .list()
    .filter(
      ({ expiresAt, hostId, guestId }) =>
        expiresAt > Date.now() && people.tieOf({ from: hostId, to: guestId }) !== 'relative',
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
  const requests = requestsOf(records.of(childId));
  const request = requests.find(id);
  const isAsked = request && !people.isChild(userId) && decidersFor(call, childId, request).includes(userId);
  if (!isAsked) return refuse(404, '没有找到这条记录');
  requests.remove(id);
  const { hostId, guestId, relation, viaId } = request;
  const otherId = otherThan(childId, request);
  const isOfOneFamily = !!viaId && isOfFamily(records.of(viaId), otherId);
  if (!isWelcome) keepApart(records, childId, otherId, { isRefused: true });
  else if (isOfOneFamily) reunite(records, childId, otherId);
  // Whoever has left that family meanwhile is no relative of anybody there.
  else if (viaId) return;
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
const REFUSED = { title: '没有成为家人', text: '孩子的家人没有同意。如有疑问，请直接联系孩子的父母。' };
