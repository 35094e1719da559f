import { useState } from 'react';

import { useSafeRouter } from '@/core/navigation/safeRouter';

/** A walk from the general to the particular on one screen; at its first level the way back leaves the screen. */
export function useLevels<Level>(first: Level) {
  const router = useSafeRouter();
  const [levels, setLevels] = useState<readonly Level[]>([first]);
  return {
    level: levels.at(-1)!,
    isFirst: levels.length === 1,
    enter: (next: Level) => setLevels((now) => [...now, next]),
    goBack: () => (levels.length > 1 ? setLevels(levels.slice(0, -1)) : router.back()),
  };
}
