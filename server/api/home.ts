import type { Area } from '../area';
import { calendarsIn } from '../calendars';
import { nearestCity } from '../regions/nearestCity';
import { weatherAt } from '../regions/weatherAt';

/** By weather code: the word for it, and its sign in the app's icon font. */
const SKIES: Record<number, { text: string; icon: string; color: string }> = {
  0: { text: '晴', icon: 'sunny', color: '#F59E0B' },
  1: { text: '晴间多云', icon: 'partly-sunny', color: '#F5A623' },
  2: { text: '多云', icon: 'cloudy', color: '#8FA3BF' },
  3: { text: '阴', icon: 'cloud', color: '#8A93A6' },
  61: { text: '小雨', icon: 'rainy', color: '#4A90D9' },
  71: { text: '小雪', icon: 'snow', color: '#7FB2E5' },
};

/** Where most people are who do not say where they are. */
const HANGZHOU = { lat: '30.25', lon: '120.16' };

export default {
  async 'GET /now'({ query, header }) {
    const { lat, lon } = query.lat && query.lon ? query : HANGZHOU;
    const [latitude, longitude] = [Number(lat), Number(lon)];
    const now = new Date();
    const calendars = await calendarsIn(header('x-lang') ?? '', now);
    const day = { lunar: { text: calendars.lunar.text }, calendars };
    if (!Number.isFinite(latitude + longitude)) return day;

    const city = await nearestCity({ latitude, longitude });
    const { temperature_2m, weather_code } = weatherAt({ latitude, longitude, now });
    return {
      ...day,
      weather: { ...SKIES[weather_code], temperature: Math.round(temperature_2m) },
      weatherCity: city?.latin,
      weatherCityZh: city?.name,
    };
  },
} satisfies Area;
