import { useEffect, useState } from 'react';

import { fmtDate } from '@/almanac/calendarDays';
import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { onPersonChange, personalKv } from '@/core/storage/personalKv';
import type { WellnessAdviceCategory } from '@/devices/advice/adviceRecords';
import type { LifeOverview } from '@/home/life/lifeOverview';
import { LIFE_INDEX } from '@/reckoning/life-index/lifeIndexReport';
import { LUCK_TODAY } from '@/reckoning/luck/luckToday';

import type { DiseaseShare } from './diseaseShares';

/** Null for a day on which nothing was known of the user. */
const overviewOn = (date: string) =>
  ownResource(['life-archive', 'member-overview', 'self', date], async () => {
    const query = { memberId: 'self', date };
    const overview = await callServer<Partial<LifeOverview>>('/life-archive/member-overview', { query });
    return overview?.lifeIndex && overview.jingQiShen ? (overview as LifeOverview) : null;
  });

const DISEASE_RISKS = ownResource(['life-archive', 'temperament', 'risks'], async () => {
  type Risks = { diseaseRisks?: readonly { name?: unknown; percent?: unknown }[] };
  const { diseaseRisks } = await callServer<Risks>('/life-archive/temperament');
  const risks = Array.isArray(diseaseRisks) ? diseaseRisks : [];
  return risks.flatMap(({ name, percent }): DiseaseShare[] =>
    name && typeof percent === 'number'
      ? [{ name: String(name), pct: Math.min(100, Math.max(0, Math.round(percent))) }]
      : [],
  );
});

const planIn = (lang: string) =>
  ownResource(['life-archive', 'wellness-advice', 'plan', lang], async () => {
    type Advice = { categories?: readonly WellnessAdviceCategory[] };
    const query = { type: 'metric', key: 'jing', full: 1, lang };
    const { categories } = await callServer<Advice>('/life-archive/wellness-advice', { query });
    return Array.isArray(categories) ? categories : [];
  });

/** All that the page tells of a day; only the overview is the day's own, the rest is as of now. */
export function useCurrentState(day: Date, lang: string) {
  const overview = useResource(overviewOn(fmtDate(day)));
  const report = useResource(LIFE_INDEX);
  const luck = useResource(LUCK_TODAY);
  const risks = useResource(DISEASE_RISKS);
  const plan = useResource(planIn(lang));
  const all = [overview, report, luck, risks, plan];
  // While another day loads, the one before stays on the page.
  const [lastOverview, setLastOverview] = useState(overview.data);
  if (overview.data && overview.data !== lastOverview) setLastOverview(overview.data);

  return {
    overview: (overview.data ?? (overview.isLoading ? lastOverview : undefined)) || undefined,
    report: report.data,
    luck: luck.data,
    risks: risks.data ?? [],
    plan: plan.data ?? [],
    isLoading: overview.isLoading || report.isLoading,
    isRefreshing: all.some(({ isRefreshing }) => isRefreshing),
    /** Nothing could be read: that says nothing about the user's state. */
    failure: overview.error && report.error ? overview.error : undefined,
    refresh: () => Promise.all(all.map(({ reload }) => reload())),
  };
}

export type CurrentState = ReturnType<typeof useCurrentState>;

const MARK_KEY = '@current-state/fav';

/** The one day that the user has marked, with the way to mark another. */
export function useMarkedDay() {
  const [marked, setMarked] = useState<string | null>(null);
  useEffect(() => {
    const read = () => void personalKv.get(MARK_KEY).then(setMarked, () => {});
    read();
    return onPersonChange(read);
  }, []);

  const toggle = (date: string) => {
    const isMarked = marked === date;
    setMarked(isMarked ? null : date);
    const kept = isMarked ? personalKv.remove(MARK_KEY) : personalKv.set(MARK_KEY, date);
    // The star holds as long as the page: there is nothing that the user could do.
    kept.catch(() => {});
  };
  return [marked, toggle] as const;
}
