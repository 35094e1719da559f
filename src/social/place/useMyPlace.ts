import { useEffect, useState } from 'react';

import { readPersonal, writePersonal } from '@/core/storage/personalKv';

import { resolveMyPlace, type KnownPlace } from './resolveMyPlace';

const KEY = 'zoderer.myPlace.v1';
const STAYS_MS = 30 * 60_000;

/** The last place, unless the user may be elsewhere by now. */
const recentPlace = (kept: unknown): KnownPlace | undefined => {
  const place = kept as Partial<KnownPlace> | null;
  const isRecent = !!place?.town && Date.now() - (place.updatedAt ?? 0) < STAYS_MS;
  return isRecent ? (place as KnownPlace) : undefined;
};

async function findPlace(ask: boolean): Promise<KnownPlace | null> {
  const found = await resolveMyPlace(ask);
  if (found) void writePersonal(KEY, found);
  return found;
}

/** Where the user is: what is still known at once, then what the device says. Without `auto` only on `refresh`. */
export function useMyPlace({ auto = true }: { auto?: boolean } = {}) {
  const [place, setPlace] = useState<KnownPlace | null>(null);
  const [loading, setLoading] = useState(auto);

  useEffect(() => {
    void readPersonal(KEY, recentPlace).then((kept) => kept && setPlace((now) => now ?? kept));
    if (!auto) return;
    void findPlace(false).then((found) => {
      if (found) setPlace(found);
      setLoading(false);
    });
  }, [auto]);

  const refresh = async (ask = false) => {
    setLoading(auto);
    const found = await findPlace(ask);
    if (found) setPlace(found);
    setLoading(false);
  };
  return { place, loading, refresh };
}
