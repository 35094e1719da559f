import { useEffect, useState } from 'react';

import { fmtDate } from '@/almanac/calendarDays';
import { callServer, isRefused } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { useToday } from '@/core/screen/presence/useClock';
import { onPersonChange, personalKv } from '@/core/storage/personalKv';
import type { WellnessAdviceCategory } from '@/devices/advice/adviceRecords';
import type { LifeOverview } from '@/home/life/lifeOverview';
import { LIFE_INDEX } from '@/reckoning/life-index/lifeIndexReport';
import { luckOn } from '@/reckoning/luck/luckToday';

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

/** What the page loads of today. */
export const stateOn = (today: string, lang: string) => [
  ...[overviewOn(today), LIFE_INDEX, luckOn(today), DISEASE_RISKS, planIn(lang)],
];

/** All that the page tells of a day; only the overview is the day's own, the rest is as of now. */
export function useCurrentState(day: Date, lang: string) {
  const overview = useResource(overviewOn(fmtDate(day)));
  const report = useResource(LIFE_INDEX);
  const luck = useResource(luckOn(useToday()));
  const risks = useResource(DISEASE_RISKS);
  const plan = useResource(planIn(lang));
  const all = [overview, report, luck, risks, plan];
  // A day without one of its own, or whose own is still loading, leaves the last one on the page.
  const [lastOverview, setLastOverview] = useState(overview.data);
  if (overview.data && overview.data !== lastOverview) setLastOverview(overview.data);

  const known = overview.data ?? lastOverview ?? undefined;
  const currentIndex = Math.max(0, report.data?.currentShichenIndex ?? 0);

  return {
    overview: known,
    report: report.data,
    indexValue: known?.lifeIndex.value ?? report.data?.lifeIndex,
    /** The double-hour of now, by its place among the twelve and in full. */
    currentIndex,
    currentPeriod: report.data?.shichen[currentIndex],
    /** A ring's readings stand behind the report. */
    isMeasured: !!report.data?.sourceDevices.includes('智能戒指'),
    luck: luck.data,
    // What the server no longer stands by is not told further.
    serverRisks: (!risks.error && risks.data) || [],
    adviceCategories: (!isRefused(plan.error) && plan.data) || [],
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
