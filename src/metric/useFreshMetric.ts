import { useFocusEffect } from 'expo-router';
import { use, useCallback, useEffect } from 'react';

import { ResourceOwner } from '@/core/requests/queryClient';
import { markStale, prefetch } from '@/core/requests/resource';
import { isRingLinked } from '@/ring/link/ringLink';
import { onVitalsSynced, syncRingMonitoringData } from '@/ring/sync/ringSync';

import { METRIC, metricCardResource, type CardAsked } from './metricApi';

const SYNC_APART_MS = 90_000;
let lastSleepSync = 0;

/** The page shows what was measured a moment ago: by a sync, or on the screen that it has led to. */
export function useFreshMetric({ key, day, isOwn }: { key: string; day: string; isOwn: boolean }) {
  useFocusEffect(useCallback(() => void markStale(METRIC), []));
  useEffect(() => onVitalsSynced(() => void markStale(METRIC)), []);
  useFocusEffect(
    useCallback(() => {
      if (key === 'sleep' && day && isOwn) bringLastNight();
    }, [key, day, isOwn]),
  );
}

/** Loads the card to which a tap would lead, so that a walk through the days has no pauses. */
export function useNextCard({ key, day, memberId }: CardAsked, isTimeForIt: boolean) {
  const owner = use(ResourceOwner);
  useEffect(() => {
    if (isTimeForIt && owner) void prefetch(metricCardResource({ key, day, memberId }), owner);
  }, [isTimeForIt, owner, key, day, memberId]);
}

/** Asks the ring for the night that it has just seen, now and then. What fails is told where there is no night. */
function bringLastNight() {
  if (!isRingLinked() || Date.now() - lastSleepSync < SYNC_APART_MS) return;
  lastSleepSync = Date.now();
  syncRingMonitoringData({ force: true }).catch(() => {});
}
