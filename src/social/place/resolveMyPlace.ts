import * as Location from 'expo-location';

import { findMe, type Fix } from '@/core/devices/whereabouts';
import { callServer } from '@/core/requests/callServer';
import { fieldsOf } from '@/core/requests/replyFields';

import { isValidShortPlace, shortPlaceName } from './shortPlaceName';

/** Where the user is, as posts are tagged with it. */
export type MyPlace = { town: string; city: string; updatedAt: number };

type RawPair = { townRaw: string; cityRaw: string };
type Address = Partial<Location.LocationGeocodedAddress>;

const NOWHERE: RawPair = { townRaw: '', cityRaw: '' };

/** The system's question comes once in a run: who refuses is not asked again. */
let hasAsked = false;

/** Finds the user's place. With `ask` the system may ask for the permission; null when there is none to be had. */
export async function resolveMyPlace(ask: boolean): Promise<MyPlace | null> {
  try {
    return (await mayLocate(ask)) ? await locate() : null;
  } catch {
    // A place is never worth a complaint: the feed tells that it has none.
    return null;
  }
}

async function mayLocate(ask: boolean): Promise<boolean> {
  const { granted, status } = await Location.getForegroundPermissionsAsync();
  if (granted) return true;
  if (!ask || hasAsked || status !== Location.PermissionStatus.UNDETERMINED) return false;
  hasAsked = true;
  return (await Location.requestForegroundPermissionsAsync()).granted;
}

async function locate(): Promise<MyPlace | null> {
  const coords = await findMe();
  // Browsers have no names for a position: then the service's have to do.
  const [address] = await Location.reverseGeocodeAsync(coords).catch((): Address[] => []);
  const device = pickFromReverse(address);
  const [reverse, match] = await Promise.all([reverseRemote(coords), matchRemote(address)]);

  const townRaw = [device.townRaw, reverse.townRaw, match.townRaw, device.cityRaw, reverse.cityRaw].find(
    Boolean,
  );
  const cityRaw = [device.cityRaw, match.cityRaw, reverse.cityRaw, townRaw].find(Boolean);
  const [town, city] = [shortPlaceName(townRaw), shortPlaceName(cityRaw)];
  if (![town, city].some(isValidShortPlace)) return null;
  return { town: town || city, city: city || town, updatedAt: Date.now() };
}

export function pickFromReverse(address?: Address | null): RawPair {
  if (!address) return NOWHERE;
  const { subregion, district, city, region, name } = address;
  return {
    townRaw: [subregion, district, city, region, name].find(Boolean) ?? '',
    cityRaw: [city, region, district].find(Boolean) ?? '',
  };
}

const TOWN_FIELDS = ['township', 'town', 'street', 'subregion', 'district', 'display', 'value', 'name'];
const CITY_FIELDS = ['city', 'province', 'region'];

export function pickFromRemote(record: unknown): RawPair {
  const fields = fieldsOf(record);
  const firstOf = (names: string[]) =>
    names
      .map((name) => fields[name])
      .find((value): value is string => typeof value === 'string' && value.trim() !== '')
      ?.trim() ?? '';
  return { townRaw: firstOf(TOWN_FIELDS), cityRaw: firstOf(CITY_FIELDS) };
}

const reverseRemote = ({ latitude, longitude }: Fix) => lookUp('reverse', { lat: latitude, lng: longitude });

const matchRemote = ({ country, region, city, district, subregion }: Address = {}) =>
  lookUp('match', {
    country: country ?? '',
    province: region ?? '',
    city: city ?? '',
    district: district || subregion || '',
  });

async function lookUp(path: string, query: Record<string, string | number>): Promise<RawPair> {
  const names = callServer<unknown>(`/regions/${path}`, { query, isAnonymous: true });
  // One source of names less.
  const reply = await names.catch(() => undefined);
  return pickFromRemote(fieldsOf(reply).result ?? reply);
}
