import type { RankScope } from '../pointsApi';
import type { RegionParts } from './splitRegion';

/** `name` is a place and `place` where it lies; the whole country has neither. */
export type ScopeTab = { scope: RankScope; name?: string; place?: string; icon: string };

const PLACES = [
  { scope: 'province', icon: 'location-dot' },
  { scope: 'city', icon: 'city' },
  { scope: 'district', icon: 'map-pin' },
] as const;

/** The lists that a user can look at: everybody's, and one for each level of their region that is known. */
export const scopesOf = (region: RegionParts | undefined): readonly [ScopeTab, ...ScopeTab[]] => [
  { scope: 'total', icon: 'earth-asia' },
  ...PLACES.flatMap((tab) =>
    region?.[tab.scope] ? { ...tab, name: region[tab.scope], place: regionTextOf(tab.scope, region) } : [],
  ),
];

/** The place as the service is asked for it: "广东省 深圳市". */
export function regionTextOf(scope: RankScope, { province, city, district }: RegionParts): string {
  const levels = {
    total: [],
    province: [province],
    city: [province, city],
    district: [province, city, district],
  };
  return levels[scope].filter(Boolean).join(' ');
}
