import type { Call } from '../core/area';
import type { Kept, OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { guardiansOf } from '../people/childsRelatives';
import { tellOfFamily } from '../people/tellOfFamily';
import { confirmTicket, findTicket, stateOf } from '../stores/mirrorTickets';
import { inTransaction } from '../tables/inTransaction';
import { endGrant, giveGrant, grantsOf, storeOf, type Grant, type NewGrant } from './grants';

const WAITS_MS = 7 * 86_400_000;

type Services = Pick<Call, 'records' | 'people'>;

/**
 * Gives what somebody has agreed to, but a child's health is not the child's alone to give: nobody but its relatives reads
 * it before one of them has agreed. False as long as that is open.
 */
export function giveAsOwner(services: Services, owner: string, grant: NewGrant, id?: string): boolean {
  const { records, people } = services;
  const isOpen =
    !grant.reader || !people.isChild(owner) || people.tieOf({ from: grant.reader, to: owner }) === 'relative';
  const isAsked = !!id && grantsOf(records.of(owner)).find(id)?.status === 'waiting';
  giveGrant(records, owner, { ...grant, status: isOpen ? 'active' : 'waiting' }, id);
  for (const relative of isOpen || isAsked ? [] : guardiansOf(services, owner)) {
    tellOfFamily(services, relative, {
      title: '孩子想让别人查看健康数据',
      text: '您或孩子的另一位家人同意后，对方才能查看。请在打开澄岚时出现的提示里回答。',
      who: [owner],
      relation: grant.grantee_name,
    });
  }
  return isOpen;
}

/** Older apps call every other answer a success. */
export const refuseUntilAgreed = () => refuse(409, '孩子的家人在澄岚里同意后，对方才能查看孩子的健康数据');

const waitingOf = (own: OwnRecords): Kept<Grant>[] =>
  grantsOf(own)
    .list()
    .filter(
      ({ status, created_at }) => status === 'waiting' && Date.now() - Date.parse(created_at) < WAITS_MS,
    );

/** For whose health the caller answers. */
const childrenOf = (call: Call) =>
  call.people
    .relativesOf(call.userId)
    .filter((id) => call.people.isChild(id) && guardiansOf(call, id).includes(call.userId));

/** What the caller is asked, for the children among their relatives. */
export const childsGrants = (call: Call) =>
  childrenOf(call).flatMap((childId) =>
    waitingOf(call.records.of(childId)).map(({ id, grantee_type, grantee_name, scopes, duration }) => ({
      id,
      childId,
      childName: call.people.nameOf(childId),
      grantee_type,
      grantee_name,
      scopes,
      duration,
    })),
  );

export function answerChildsGrant(call: Call, id: string, childId: string, isWelcome: boolean) {
  const { db, records, people, userId } = call;
  const own = records.of(childId);
  const grant = childrenOf(call).includes(childId) && waitingOf(own).find((one) => one.id === id);
  if (!grant || people.isChild(userId)) return refuse(404, '没有找到这条记录');
  inTransaction(db, () => {
    if (!isWelcome) return endGrant(own, id);
    grantsOf(own).patch(id, { status: 'active' });
    const ticket = grant.source === 'mirror' ? findTicket(records, id) : undefined;
    // The mirror may still wait for it.
    if (!ticket || stateOf(ticket) !== 'pending') return;
    const { reader = '', scopes, expires_at } = grant;
    const until = Date.parse(expires_at ?? '');
    confirmTicket(records, ticket, { userId: childId, storeId: storeOf(reader), scopes: [...scopes], until });
  });
}
