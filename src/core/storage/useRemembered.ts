import { useEffect, useRef, useState } from 'react';

import { personalKv } from '@/core/storage/personalKv';

/** A choice that this person's device keeps as a text. What is chosen before it was read holds. */
export function useRemembered<Choice extends string>(
  key: string,
  choices: readonly [usual: Choice, other: Choice],
) {
  const [usual, other] = choices;
  const [choice, setChoice] = useState<Choice>(usual);
  const isChosen = useRef(false);
  useEffect(() => {
    let isWanted = true;
    const take = (stored: string | null) => {
      if (isWanted && !isChosen.current && stored === other) setChoice(other);
    };
    personalKv.get(key).then(take, () => {});
    return () => {
      isWanted = false;
    };
  }, [key, other]);
  const choose = (next: Choice) => {
    isChosen.current = true;
    setChoice(next);
    // Without it the usual one comes back after the next start.
    personalKv.set(key, next).catch(() => {});
  };
  return [choice, choose] as const;
}
