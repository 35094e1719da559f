import { CHINA } from './china';

const FARTHEST_KM = 150;
const KM_A_DEGREE = 111;

/** The city at a position, as people call it; none abroad. */
export async function nearestCity({ latitude, longitude }: { latitude: number; longitude: number }) {
  const cities = CHINA.flatMap((province) =>
    province.cities.map((city) => ({
      // The municipalities are listed by the part that holds their districts.
      name: (/市辖区|^县$/.test(city.name) ? province : city).name.replace(/(市|地区|盟)$/, ''),
      km:
        KM_A_DEGREE *
        Math.hypot(
          city.latitude - latitude,
          (city.longitude - longitude) * Math.cos((latitude * Math.PI) / 180),
        ),
    })),
  );
  const { name, km } = cities.reduce((best, city) => (city.km < best.km ? city : best));
  if (km > FARTHEST_KM) return undefined;
  // Its tables take a while to load.
  const { pinyin } = await import('pinyin-pro');
  const latin = pinyin(name, { toneType: 'none', type: 'array' }).join('');
  return { name, latin: latin[0].toUpperCase() + latin.slice(1) };
}
