import { FAMILY_BOTH_WAYS } from '@/core/profiles/useConsultProfiles';
import { ownResource } from '@/core/requests/resource';
import { FOLLOWED } from '@/social/feed/feedResources';
import { isSimulatedProfile } from '@/social/messages/simulatedPeers';

import type { VitalAlertContact } from '../alertStore';

/** Whom an alert can reach: the relatives with an account, then those whom the user follows. */
export const POSSIBLE_RECIPIENTS = ownResource(['vital-alert', 'recipients'], async () => {
  const [family, followed] = await Promise.all([FAMILY_BOTH_WAYS.load(), FOLLOWED.load()]);
  const people = new Map<string, VitalAlertContact>(
    followed
      .filter(({ id }) => !isSimulatedProfile(id))
      .map(({ id, nickname, avatarUrl }) => [id, { userId: id, nickname, avatarUrl }]),
  );
  const relatives = family.flatMap(({ communityId: userId, name, relation }): VitalAlertContact[] => {
    if (!userId) return [];
    const known = people.get(userId);
    people.delete(userId);
    return [{ ...known, userId, nickname: name || relation || known?.nickname || '' }];
  });
  return [...relatives, ...people.values()];
});
