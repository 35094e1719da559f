import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';

import { kv } from '@/core/storage/kv';

import type { FubaoHiddenLevel, FubaoOverview } from '../pointsApi';

/** The highest comes first. */
const SEEN_KEYS = { wudao: 'fubao_hidden_wudao_seen', juexing: 'fubao_hidden_juexing_seen' } as const;

type HiddenLevels = FubaoOverview['hiddenLevels'];
type Discovery = { level: FubaoHiddenLevel; seenKey: string };

/** The hidden levels that this device has not announced yet. */
async function unannounced(levels: HiddenLevels): Promise<Discovery[]> {
  const found: Discovery[] = [];
  for (const key of ['wudao', 'juexing'] as const) {
    const level = levels?.[key];
    if (level?.visible && !(await kv.get(SEEN_KEYS[key]))) found.push({ level, seenKey: SEEN_KEYS[key] });
  }
  return found;
}

/** Announces each hidden level once, one after the other. */
export function useDiscovery(levels: HiddenLevels) {
  const [waiting, setWaiting] = useState<readonly Discovery[]>([]);
  const shown = waiting.at(0);

  useFocusEffect(
    useCallback(() => {
      // A store that fails may announce a level twice, but stops nothing.
      unannounced(levels).then(
        (found) => setWaiting((now) => (now.length ? now : found)),
        () => {},
      );
    }, [levels]),
  );
  useEffect(() => {
    if (shown) void kv.set(shown.seenKey, '1').catch(() => {});
  }, [shown]);

  return {
    discovered: shown?.level,
    isLast: waiting.length === 1,
    close: () => setWaiting(waiting.slice(1)),
  };
}
