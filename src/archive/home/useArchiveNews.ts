import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { doubleHourIndex } from '@/almanac/doubleHours';
import { onVitalsSynced } from '@/ring/sync/ringSync';

const MINUTE_MS = 60_000;
const doubleHourNow = () => doubleHourIndex(new Date().getHours());

/**
 * Calls when there may be something new of the chosen person: the ring has brought readings, or another double-hour
 * has begun. The number that it gives changes when the user comes back and with each sync: the tabs then load again.
 */
export function useArchiveNews(onNews: () => void): number {
  const [refreshKey, setRefreshKey] = useState(0);
  const refresh = useCallback(() => setRefreshKey((count) => count + 1), []);
  const isFirstVisit = useRef(true);
  useFocusEffect(
    useCallback(() => {
      if (!isFirstVisit.current) refresh();
      isFirstVisit.current = false;
    }, [refresh]),
  );

  const tell = useEffectEvent(onNews);
  useEffect(
    () =>
      onVitalsSynced(() => {
        tell();
        refresh();
      }),
    [refresh],
  );
  useEffect(() => {
    let last = doubleHourNow();
    const clock = setInterval(() => {
      const now = doubleHourNow();
      if (now !== last) tell();
      last = now;
    }, MINUTE_MS);
    return () => clearInterval(clock);
  }, []);
  return refreshKey;
}
