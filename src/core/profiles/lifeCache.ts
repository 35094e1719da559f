import { queryClient } from '@/core/requests/queryClient';
import { bringBack, forgetKept, keep, queryOf, type ResourceSource } from '@/core/requests/resource';
import { currentPerson } from '@/core/session/person';

import { ARCHIVE_FAMILY, ARCHIVE_OVERVIEW, memberRecordOf, SELF, type MemberOverview } from './lifeRecords';

/** A record of the archive as this device knows it, and when it came. */
export interface LifeCacheEntry<T = unknown> {
  data: T;
  savedAt: number;
}

function entryOf<T>(source: ResourceSource<T>): LifeCacheEntry<T> | undefined {
  const state = queryClient.getQueryState<T>(queryOf(source, currentPerson().id).queryKey);
  return state?.data === undefined ? undefined : { data: state.data, savedAt: state.dataUpdatedAt };
}

export const getLifeOverviewCache = () => entryOf(ARCHIVE_OVERVIEW);
export const getLifeFamilyCache = () => entryOf(ARCHIVE_FAMILY);
/** `memberId` "self" is the signed-in user. */
export const getLifeMemberCache = (memberId: string) => entryOf(memberRecordOf(memberId));

export const saveLifeMember = (memberId: string, data: MemberOverview) =>
  keep(memberRecordOf(memberId), currentPerson().id, data);

/** Brings back what the last run has left of the user's own archive. */
export async function hydrateLifeCache(): Promise<void> {
  const { id } = currentPerson();
  await Promise.all([
    bringBack(ARCHIVE_OVERVIEW, id),
    bringBack(ARCHIVE_FAMILY, id),
    bringBack(memberRecordOf(SELF), id),
  ]);
}

/** Forgets everything, here and on the device. */
export async function clearLifeCache(): Promise<void> {
  queryClient.removeQueries({ queryKey: ['life-archive'] });
  await forgetKept(['life-archive'], () => false);
}
