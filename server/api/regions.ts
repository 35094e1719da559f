import { composeValue } from '@/profile/region/composeValue';
import type { Area } from '../core/area';
import { refuse } from '../core/refuse';
import { CHINA, type Region } from '../regions/china';
import { cityAt } from '../regions/nearestCity';
import { levelsOf } from '../regions/placeNamed';

const find = <T extends Region>(regions: T[], name: string): T =>
  regions.find((region) => region.name === name) ?? refuse(404, '没有这个地区');

const listed = (regions: Region[]) => regions.map(({ name, initial }) => ({ name, initial }));

/** Their tables take a while to load. */
const abroad = () => import('../regions/abroad');

/** A place as a profile keeps it, with its parts. */
function found({ province, city, district }: { province?: string; city?: string; district?: string }) {
  const value = composeValue(province, city, district);
  return { province, city, district, value, display: value };
}

export default {
  'GET /countries': async () => (await abroad()).COUNTRIES,
  'GET /countries/:country/divisions': async ({ params }) => (await abroad()).divisionsIn(params.country),

  'GET /china/provinces': () => listed(CHINA),
  'GET /china/provinces/:province/cities': ({ params }) => listed(find(CHINA, params.province).cities),
  'GET /china/provinces/:province/cities/:city/counties': ({ params }) =>
    listed(find(find(CHINA, params.province).cities, params.city).counties),

  /** Where a position is. */
  'GET /reverse'({ query }) {
    const [latitude, longitude] = [query.lat, query.lng].map((text) => Number(text || NaN));
    if (!Number.isFinite(latitude + longitude)) refuse(400, '位置不完整');
    const city = cityAt({ latitude, longitude });
    return found({ province: city?.province, city: city?.name });
  },
  /** The place that a device describes in words. */
  'GET /match': ({ query: { province, city, district } }) =>
    found(levelsOf([province, city, district].filter((name): name is string => !!name))),

  'GET /search': async ({ query }) => (await import('../regions/searchPlaces')).searchPlaces(query.q ?? ''),
} satisfies Area;
