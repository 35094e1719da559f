import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { withoutGaps } from '@/core/requests/withoutGaps';

import { consultProfilesOf, type FamilyEntry } from './consultProfiles';

type FamilyArchive = { members?: FamilyEntry[] | null };

export const FAMILY_ENTRIES = ownResource(['life-archive', 'family'], async () => {
  const archive = await callServer<FamilyArchive | null>('/life-archive/family');
  return withoutGaps(archive?.members);
});

/** Those about whom one can ask; the user alone until the family archive has been read. */
export function useConsultProfiles() {
  const family = useResource(FAMILY_ENTRIES);
  return {
    profiles: consultProfilesOf(family.data ?? []),
    loading: family.isLoading || family.isRefreshing,
    refresh: family.reload,
  };
}
