import type { RankScope } from '../pointsApi';
import type { RegionParts } from './splitRegion';

/** `name` is a place; the whole country has none. */
export type ScopeTab = { scope: RankScope; name?: string; icon: string };

const PLACES = [
  { scope: 'province', icon: 'location-dot' },
  { scope: 'city', icon: 'city' },
  { scope: 'district', icon: 'map-pin' },
] as const;

/** The lists that a user can look at: everybody's, and one for each level of their region that is known. */
export const scopesOf = (region: RegionParts | undefined): readonly [ScopeTab, ...ScopeTab[]] => [
  { scope: 'total', icon: 'earth-asia' },
  ...PLACES.map((place) => ({ ...place, name: region?.[place.scope] })).filter(({ name }) => !!name),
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
