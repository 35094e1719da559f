import { useState } from 'react';

import { chosenProfile, consultNameOf, DEFAULT_SELF, NO_PROFILE_ID } from '@/core/profiles/consultProfiles';
import { useConsultProfiles } from '@/core/profiles/useConsultProfiles';

/** Whom the next question is about: the user, until somebody else is chosen. */
export function useConsultChoice() {
  const { profiles, refresh } = useConsultProfiles();
  const [chosenId, choose] = useState(DEFAULT_SELF.id);
  return {
    profiles,
    refresh,
    choose,
    /** Undefined when the answer shall use no personal data. */
    chosen: chosenId === NO_PROFILE_ID ? undefined : chosenProfile(profiles, chosenId),
    /** The route parameter that every hand-over carries. */
    profile: consultNameOf(profiles, chosenId),
  };
}

export type ConsultChoice = ReturnType<typeof useConsultChoice>;
