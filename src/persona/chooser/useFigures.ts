import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import { digitalAvatarKey } from '../avatarNames';
import { loadProfiles, syncSelfAvatar } from '../avatarUnlocks';
import {
  AUTO_PERSONA_KEY,
  DEFAULT_PERSONA_KEY,
  loadPersonaConfig,
  personaAvatarKey,
  savePersonaConfig,
  type PersonaConfig,
} from '../personaSlots';
import { useOwnType } from '../useOwnType';

const FIRST_CONFIG: PersonaConfig = {
  mode: 'both',
  home: DEFAULT_PERSONA_KEY,
  profile: DEFAULT_PERSONA_KEY,
  archive: AUTO_PERSONA_KEY,
};

const readFigures = async (ownType?: string) => {
  const [unlocked, profiles, config] = await Promise.all([
    syncSelfAvatar(ownType),
    loadProfiles(),
    loadPersonaConfig(),
  ]);
  return { unlocked, profiles, config };
};
type Figures = Awaited<ReturnType<typeof readFigures>>;

/** The figures that the user has collected and where they stand, read again on every return: one may have come. */
export function useFigures() {
  const ownType = useOwnType();
  const [figures, setFigures] = useState<Figures>({ unlocked: [], profiles: [], config: FIRST_CONFIG });
  useFocusEffect(
    useCallback(() => {
      let isHere = true;
      void readFigures(ownType).then((read) => isHere && setFigures(read));
      return () => void (isHere = false);
    }, [ownType]),
  );

  const change = async (changes: Partial<PersonaConfig>) => {
    const config = await savePersonaConfig(changes);
    setFigures((shown) => ({ ...shown, config }));
  };

  /** The friend of whose type a figure is. */
  const friendOf = (key: string): string | undefined => {
    const avatar = personaAvatarKey(key);
    return figures.profiles.find(
      ({ relation, code }) => avatar && relation === 'friend' && digitalAvatarKey(code) === avatar,
    )?.name;
  };

  return { ...figures, change, friendOf };
}
