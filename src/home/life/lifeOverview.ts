import { useEffect, useState } from 'react';

import { callServer } from '@/core/requests/callServer';
import { useResource } from '@/core/requests/useResource';
import { useSessionToken } from '@/core/session/useSessionToken';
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

/** The user's own overview: the last one known, until the server has answered. */
export function useLifeOverview(): LifeOverview | undefined {
  const token = useSessionToken();
  const [known, setKnown] = useState(readCache);
  const { data } = useResource(
    ['life-archive', 'member-overview', SELF],
    () =>
      callServer<Partial<LifeOverview>>(`/life-archive/member-overview?memberId=${SELF}`, { session: token }),
    { enabled: !!token },
  );
  const fresh = usable(data);

  useEffect(() => {
    void hydrateLifeCache().then(() => setKnown((current) => current ?? readCache()));
  }, []);
  useEffect(() => {
    if (fresh) saveLifeMember(SELF, fresh);
  }, [fresh]);

  return fresh ?? known;
}
