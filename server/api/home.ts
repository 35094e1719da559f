import type { Area } from '../core/area';
import { calendarsIn } from '../calendar/calendars';
import { nearestCity } from '../regions/nearestCity';
import { SKIES } from '../regions/skies';
import { weatherAt } from '../regions/weatherAt';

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
