import { useEffect, useState } from 'react';

import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { getLifeMemberCache, hydrateLifeCache, saveLifeMember } from '@/core/storage/lifeCache';

/** 精, 气 and 神 in the order in which they are always named. */
export const TREASURES = ['jing', 'qi', 'shen'] as const;
export type Treasure = (typeof TREASURES)[number];

type TreasureState = { value?: number; label?: string; color?: string; level?: string };

/** The user's life state as the server describes it. */
export type LifeOverview = {
  lifeIndex: { value?: number; level?: string };
  jingQiShen: Partial<Record<Treasure, TreasureState>>;
  stateText?: string;
};

const SELF = 'self';

/** A person without any measurement has a record without these. */
const usable = (overview?: Partial<LifeOverview> | null): LifeOverview | undefined =>
  overview?.lifeIndex && overview.jingQiShen ? (overview as LifeOverview) : undefined;

const readCache = () => usable(getLifeMemberCache<LifeOverview>(SELF)?.data);

export const OWN_OVERVIEW = ownResource(['life-archive', 'member-overview', SELF], async () => {
  const overview = usable(
    await callServer<Partial<LifeOverview>>(`/life-archive/member-overview?memberId=${SELF}`),
  );
  if (overview) saveLifeMember(SELF, overview);
  return overview ?? null;
});

/** The user's own overview: the last one known, until the server has answered. */
export function useLifeOverview(): LifeOverview | undefined {
  const [known, setKnown] = useState(readCache);
  useEffect(() => {
    void hydrateLifeCache().then(() => setKnown((current) => current ?? readCache()));
  }, []);
  return useResource(OWN_OVERVIEW).data ?? known;
}
