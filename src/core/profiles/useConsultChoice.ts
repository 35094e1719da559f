import { useState } from 'react';

import {
  chosenProfile,
  consultNameOf,
  DEFAULT_SELF,
  NO_PROFILE_ID,
  type ConsultProfile,
} from './consultProfiles';
import { useConsultProfiles } from './useConsultProfiles';

/** Whom the questions are about: the one that another screen named, until somebody else is chosen. */
export function useConsultChoice(named = DEFAULT_SELF.name) {
  const { profiles, refresh } = useConsultProfiles();
  const [pickedId, choose] = useState<string>();
  const namedId = idOfName(profiles, named);
  const id = pickedId ?? namedId ?? DEFAULT_SELF.id;
  // A relative is known to the server by name before the family archive is here.
  const isPending = !pickedId && !namedId && profiles.every(({ isSelf }) => isSelf);
  return {
    profiles,
    refresh,
    choose,
    /** Undefined when the answers shall use no personal data. */
    chosen: id === NO_PROFILE_ID ? undefined : chosenProfile(profiles, id),
    /** What every request says. */
    profile: isPending ? named : consultNameOf(profiles, id),
  };
}

export type ConsultChoice = ReturnType<typeof useConsultChoice>;

function idOfName(profiles: readonly ConsultProfile[], named: string): string | undefined {
  if (named === NO_PROFILE_ID) return NO_PROFILE_ID;
  return profiles.find(({ name, tag, isSelf }) => name === named || (!isSelf && tag === named))?.id;
}
