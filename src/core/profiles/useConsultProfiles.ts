import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { withoutGaps } from '@/core/requests/withoutGaps';

import { consultProfilesOf, type FamilyEntry } from './consultProfiles';

type FamilyArchive = {
  members?: FamilyEntry[] | null;
  /** Those whose family the user has joined. */
  hosts?: FamilyEntry[] | null;
  /** Those who have joined the same family. */
  fellows?: FamilyEntry[] | null;
};

const readFamily = () => callServer<FamilyArchive | null>('/life-archive/family');

const FAMILY_ENTRIES = ownResource(['life-archive', 'family'], async () =>
  withoutGaps((await readFamily())?.members),
);

/** Whoever belongs together: the user's family, those to whose family the user belongs, and who else belongs to it. */
export const FAMILY_BOTH_WAYS = ownResource(['life-archive', 'family', 'both-ways'], async () => {
  const { members, hosts, fellows } = (await readFamily()) ?? {};
  return [...withoutGaps(members), ...withoutGaps(hosts), ...withoutGaps(fellows)];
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
