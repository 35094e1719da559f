import { CHINA } from './china';

const FARTHEST_KM = 150;
const KM_A_DEGREE = 111;

type Position = { latitude: number; longitude: number };

/** The city at a position; none abroad. */
export function cityAt({ latitude, longitude }: Position) {
  const cities = CHINA.flatMap((province) =>
    province.cities.map((city) => ({
      province: province.name,
      elevation: city.elevation,
      // The municipalities are listed by the part that holds their districts.
      name: (/市辖区|^县$/.test(city.name) ? province : city).name,
      km:
        KM_A_DEGREE *
        Math.hypot(
          city.latitude - latitude,
          (city.longitude - longitude) * Math.cos((latitude * Math.PI) / 180),
        ),
    })),
  );
  const nearest = cities.reduce((best, city) => (city.km < best.km ? city : best));
  return nearest.km > FARTHEST_KM ? undefined : nearest;
}

/** The city at a position, as people call it. */
export async function nearestCity(position: Position) {
  const name = cityAt(position)?.name.replace(/(市|地区|盟)$/, '');
  if (!name) return undefined;
  // Its tables take a while to load.
  const { pinyin } = await import('pinyin-pro');
  const latin = pinyin(name, { toneType: 'none', type: 'array' }).join('');
  return { name, latin: latin[0].toUpperCase() + latin.slice(1) };
}
