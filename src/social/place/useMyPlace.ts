import { useEffect, useState } from 'react';

import { readPersonal, writePersonal } from '@/core/storage/personalKv';

import { resolveMyPlace, type MyPlace } from './resolveMyPlace';

const KEY = 'zoderer.myPlace.v1';
const STAYS_MS = 30 * 60_000;

/** The last place, unless the user may be elsewhere by now. */
const recentPlace = (kept: unknown): MyPlace | undefined => {
  const place = kept as Partial<MyPlace> | null;
  const isRecent = !!place?.town && Date.now() - (place.updatedAt ?? 0) < STAYS_MS;
  return isRecent ? (place as MyPlace) : undefined;
};

async function findPlace(ask: boolean): Promise<MyPlace | null> {
  const found = await resolveMyPlace(ask);
  if (found) void writePersonal(KEY, found);
  return found;
}

/** Where the user is: what is still known at once, then what the device says. Without `auto` only on `refresh`. */
export function useMyPlace({ auto = true }: { auto?: boolean } = {}) {
  const [place, setPlace] = useState<MyPlace | null>(null);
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
