import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';

import { consultProfilesOf, type FamilyEntry } from './consultProfiles';

type FamilyArchive = { members?: FamilyEntry[] | null };

const FAMILY = ownResource(['life-archive', 'family'], () =>
  callServer<FamilyArchive | null>('/life-archive/family'),
);

/** Those about whom one can ask; the user alone until the family archive has been read. */
export function useConsultProfiles() {
  const family = useResource(FAMILY);
  return {
    profiles: consultProfilesOf(family.data?.members ?? []),
    loading: family.isLoading || family.isRefreshing,
    refresh: family.reload,
  };
}
