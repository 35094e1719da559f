import { composeValue } from '@/profile/region/composeValue';
import type { Area, Call } from '../core/area';
import { refuse } from '../core/refuse';
import { languageOf, speakerOf } from '../core/speaker';
import { CHINA, type Region } from '../regions/china';
import { cityAt } from '../regions/nearestCity';
import { levelsOf } from '../regions/placeNamed';
import { placesFor } from '../regions/placesFor';

const find = <T extends Region>(regions: T[], name: string): T =>
  regions.find((region) => region.name === name) ?? refuse(404, '没有这个地区');

/** Their tables take a while to load. */
const abroad = () => import('../regions/abroad');

async function listedTo(call: Call, regions: Region[]) {
  const { readsChinese, isSource, say } = speakerOf(call);
  const places = regions.map(({ name, initial }) => ({ name, initial }));
  if (isSource) return places;
  return places.map(
    readsChinese ? (place) => ({ ...place, label: say(place.name) }) : (await abroad()).inLetters,
  );
}

/** A place as a profile keeps it, with its parts. */
function found({ province, city, district }: { province?: string; city?: string; district?: string }) {
  const value = composeValue(province, city, district);
  return { province, city, district, value, display: value };
}

export default {
  'GET /countries': async (call) => {
    const { COUNTRIES, countriesIn } = await abroad();
    return speakerOf(call).isSource ? COUNTRIES : countriesIn(languageOf(call));
  },
  'GET /countries/:country/divisions': async ({ params }) => (await abroad()).divisionsIn(params.country),

  'GET /china/provinces': (call) => listedTo(call, CHINA),
  'GET /china/provinces/:province/cities': (call) => listedTo(call, find(CHINA, call.params.province).cities),
  'GET /china/provinces/:province/cities/:city/counties': (call) =>
    listedTo(call, find(find(CHINA, call.params.province).cities, call.params.city).counties),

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

  /** A kept place for its reader. */
  'GET /shown': async (call) => (await placesFor(call))(call.query.place ?? ''),

  'GET /search': async ({ query }) => (await import('../regions/searchPlaces')).searchPlaces(query.q ?? ''),
} satisfies Area;
