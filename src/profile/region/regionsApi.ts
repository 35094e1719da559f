import { callServer } from '@/core/requests/callServer';
import { openResource } from '@/core/requests/resource';

export type RegionItem = {
  /** In Chinese, as it is kept. */
  name: string;
  /** For those who read no Chinese. */
  label?: string;
  /** The letter under which it is listed. */
  initial: string;
  /** Of a country: it has a list of its own below it. */
  hasDivisions?: boolean;
};

/** A list of places, by the way that leads to it. */
export type RegionLevel =
  | { kind: 'countries' }
  | { kind: 'provinces' }
  | { kind: 'cities'; province: string }
  | { kind: 'counties'; province: string; city: string }
  | { kind: 'divisions'; country: string };

export type RegionSearchHit = { name: string; path: string; value: string };

export type RegionMatch = { value?: string; display?: string };

const PROVINCES = '/regions/china/provinces';

function pathOf(level: RegionLevel): string {
  switch (level.kind) {
    case 'countries':
      return '/regions/countries';
    case 'provinces':
      return PROVINCES;
    case 'cities':
      return `${PROVINCES}/${encodeURIComponent(level.province)}/cities`;
    case 'counties':
      return `${PROVINCES}/${encodeURIComponent(level.province)}/cities/${encodeURIComponent(level.city)}/counties`;
    case 'divisions':
      return `/regions/countries/${encodeURIComponent(level.country)}/divisions`;
  }
}

/** The same for everybody, so nobody is named; what is missing in a reply is an empty list. */
async function listAt<T>(path: string, query?: { q: string }): Promise<T[]> {
  const reply = await callServer<unknown>(path, { query, isAnonymous: true });
  return Array.isArray(reply) ? reply : [];
}

export const regionsAt = (level: RegionLevel) =>
  openResource(['regions', pathOf(level)], () => listAt<RegionItem>(pathOf(level)));

export const regionsNamed = (text: string) =>
  openResource(['regions', 'search', text], () => listAt<RegionSearchHit>('/regions/search', { q: text }));
