import { requestForegroundPermissionsAsync, reverseGeocodeAsync } from 'expo-location';

import { findMe, type Fix } from '@/core/devices/whereabouts';
import { callServer } from '@/core/requests/callServer';
import { openResource } from '@/core/requests/resource';

import type { RegionMatch } from './regionsApi';

type MyRegion = { isRefused: true } | { isRefused: false; match: RegionMatch | undefined };

export const mayLocate = async (): Promise<boolean> => (await requestForegroundPermissionsAsync()).granted;

/** Where the device is, as a place that can be picked. */
export const MY_REGION = openResource(['regions', 'mine'], async (): Promise<MyRegion> => {
  if (!(await mayLocate())) return { isRefused: true };
  const fix = await findMe().catch(() => undefined);
  const match = fix && ((await byAddress(fix)) ?? (await byPosition(fix)));
  return { isRefused: false, match };
});

async function byAddress(coords: Fix): Promise<RegionMatch | undefined> {
  // Not every device has names for a position: then the service's have to do.
  const [address] = await reverseGeocodeAsync(coords).catch(() => []);
  if (!address?.country && !address?.region && !address?.city) return undefined;
  const { country, region, city, district, subregion } = address;
  return lookUp('match', {
    country: country ?? '',
    province: region ?? '',
    city: city ?? '',
    district: district || subregion || '',
  });
}

const byPosition = ({ latitude, longitude }: Fix) => lookUp('reverse', { lat: latitude, lng: longitude });

async function lookUp(path: string, query: Record<string, string | number>) {
  // The next way to a name is tried, and the screen says so when there was none. Whose position it is, is not told.
  const match = await callServer<RegionMatch | null>(`/regions/${path}`, { query, isAnonymous: true }).catch(
    () => null,
  );
  return match?.value ? match : undefined;
}
