import type { RegionItem } from './regionsApi';

export type RegionSection = { title: string; data: RegionItem[] };

/** The places under their letters; within one they keep their order. */
export function groupToSections(items: readonly RegionItem[]): RegionSection[] {
  const groups = new Map<string, RegionItem[]>();
  for (const item of items) groups.set(item.initial, [...(groups.get(item.initial) ?? []), item]);
  return [...groups]
    .sort(([one], [other]) => one.localeCompare(other))
    .map(([title, data]) => ({ title, data }));
}
