import { weatherAt } from './weatherAt';

type Place = { latitude: number; longitude: number; elevation: number };

const WINDS = ['北风', '东北风', '东风', '东南风', '南风', '西南风', '西风', '西北风'];
/** By the height of the sun. */
const UV = ['弱', '中等', '强', '很强'];

/** What the air is like under the same sky that `weatherAt` tells of. */
export function airAt(place: Place, now: Date) {
  const sky = weatherAt({ ...place, now });
  const [celsius, humidity, code] = [sky.temperature_2m, sky.relative_humidity_2m, sky.weather_code];
  const isFair = code <= 1;
  const air = Math.round(38 + (isFair ? 18 : 0) + (celsius < 8 ? 26 : 0) - (code > 3 ? 12 : 0));
  return {
    celsius,
    humidity,
    hectopascals: Math.round((1013 + (isFair ? 6 : -5)) * Math.exp(-place.elevation / 8434)),
    air: { index: air, word: air <= 50 ? '优' : '良' },
    // In winter it comes from the land, in summer from the sea.
    wind: {
      from: WINDS[celsius < 15 ? (isFair ? 7 : 0) : isFair ? 3 : 2],
      force: isFair ? 2 : 3,
    },
    uv: UV[isFair ? Math.min(3, Math.floor(Math.max(0, sunHeight(place, now)) / 25)) : 0],
  };
}

const DEGREE = Math.PI / 180;

/** In degrees above the horizon. */
function sunHeight({ latitude, longitude }: Place, now: Date): number {
  const north = latitude * DEGREE;
  const declination = -23.4 * DEGREE * Math.cos((2 * Math.PI * (dayOfYear(now) + 10)) / 365);
  const fromNoon = ((now.getTime() / 3_600_000 - 12) * 15 + longitude) * DEGREE;
  const height =
    Math.sin(north) * Math.sin(declination) + Math.cos(north) * Math.cos(declination) * Math.cos(fromNoon);
  return Math.asin(height) / DEGREE;
}

const dayOfYear = (day: Date) => (day.getTime() - new Date(day.getFullYear(), 0, 1).getTime()) / 86_400_000;
