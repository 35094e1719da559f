import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState } from 'react';

import { kv } from '@/core/storage/kv';

import type { FubaoHiddenLevel, FubaoOverview } from '../pointsApi';

/** The highest comes first; the other one waits for the next visit. */
const SEEN_KEYS = { wudao: 'fubao_hidden_wudao_seen', juexing: 'fubao_hidden_juexing_seen' } as const;

type HiddenLevels = FubaoOverview['hiddenLevels'];

/** A hidden level that this device has not announced yet. */
async function unannounced(levels: HiddenLevels) {
  for (const key of ['wudao', 'juexing'] as const) {
    const level = levels?.[key];
    if (level?.visible && !(await kv.get(SEEN_KEYS[key]))) return { level, seenKey: SEEN_KEYS[key] };
  }
  return undefined;
}

/** Announces each hidden level once, one at a time. */
export function useDiscovery(levels: HiddenLevels) {
  const [discovered, setDiscovered] = useState<FubaoHiddenLevel>();
  const isBusy = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (isBusy.current || !levels) return;
      isBusy.current = true;
      unannounced(levels)
        .then(async (found) => {
          isBusy.current = !!found;
          if (!found) return;
          setDiscovered(found.level);
          await kv.set(found.seenKey, '1');
        })
        // A store that fails may announce a level twice, but stops nothing.
        .catch(() => {
          isBusy.current = false;
        });
    }, [levels]),
  );

  const close = () => {
    isBusy.current = false;
    setDiscovered(undefined);
  };
  return { discovered, close };
}
