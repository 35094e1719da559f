import { useEffect, useRef } from 'react';

import { useEvery } from '@/core/screen/presence/useEvery';

const ALONE_MS = 600_000;
const CHECK_MS = 15_000;

/**
 * Whoever leaves without a word leaves their report, their questions and the camera open. Calls `onAlone` when the
 * mirror was not touched for long and nothing went on by itself; gives what notes a touch.
 */
export function useLeftAlone(goesOn: unknown, onAlone: () => void) {
  const lastSign = useRef(0);
  useEffect(() => {
    lastSign.current = Date.now();
  }, [goesOn]);
  useEvery(CHECK_MS, () => {
    if (Date.now() - lastSign.current >= ALONE_MS) onAlone();
  });
  return () => {
    lastSign.current = Date.now();
  };
}
