import type { Call } from '../core/area';
import type { OwnRecords, RecordStore } from '../core/records';
import { familyOf } from '../archive/family';
import { isKin, type Kin } from '../person/kin';
import { guardiansOf } from './childsRelatives';
import { isOfFamily } from './enterFamily';
import { formerRelatives, whyApart } from './parted';

/** Somebody who would be a child's relative. */
type Newcomer = {
  childId: string;
  otherId: string;
  /** Whose family they have joined, where they come by that. */
  viaId?: string;
  /** Since when they wait. */
  since?: string;
};

type Services = Pick<Call, 'records' | 'people'>;

/**
 * Whose word lets somebody come to a child: that of any of these, or nobody's where there is none. It is for the parent who
 * has cut them off, and for the parent to whose family they belong: a mother's new husband is no matter of her former one.
 * Else it is for both parents, and where they don't answer, as on a lost phone, for the other grown-ups, but for who has let
 * them in already: nobody comes to a child by talking to its grandmother alone. Who has long been its relative comes back by
 * its own code, if neither a parent nor the child's own phone has ended it.
 */
export function whoDecides(services: Services, { childId, otherId, viaId, since }: Newcomer): string[] {
  const { records } = services;
  const all = guardiansOf(services, childId).filter((id) => id !== otherId);
  const parents = all.filter((id) => isParentOf(records, id, childId));
  const { by, hadSettled } = whyApart(records, childId, otherId) ?? {};
  const keeper = parents.filter((id) => id === by);
  if (!keeper.length && !viaId && hadSettled && by && by !== childId) return [];
  const close = parents.filter(
    (id) => isOfFamily(records.of(id), otherId) || isOfFamily(records.of(otherId), id),
  );
  const asked = since && !isWithinADay(since) ? [] : parents;
  const others = all.filter((id) => id !== viaId);
  return [keeper, close, asked, others].find(({ length }) => length) ?? all;
}

/** By what one of them has said when they joined the other's family. */
const isParentOf = (records: RecordStore, id: string, childId: string) =>
  isOne(records.of(childId), id, ['爸爸', '妈妈']) || isOne(records.of(id), childId, ['儿子', '女儿']);

const isOne = (own: OwnRecords, userId: string, kinds: readonly Kin[]) =>
  familyOf(own)
    .list({ with: { userId } })
    .some(({ relation, joinedAs = relation }) => kinds.some((kin) => isKin(joinedAs, kin)));

const isWithinADay = (moment: string) => Date.now() - Date.parse(moment) < 86_400_000;

/**
 * Whether a child has just lost its last relative: a stranger could have told it to remove them. They have a day to come
 * back before anybody else can be the first.
 */
export function hasJustLostAll(services: Services, { childId, otherId }: Newcomer): boolean {
  if (guardiansOf(services, childId).length) return false;
  const former = formerRelatives(services.records.of(childId));
  return (
    former.some(({ created_at }) => isWithinADay(created_at)) && !former.some(({ id }) => id === otherId)
  );
}
