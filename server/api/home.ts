import type { Area } from '../core/area';
import { calendarsIn } from '../calendar/calendars';
import { nearestCity } from '../regions/nearestCity';
import { SKIES } from '../regions/skies';
import { weatherAt } from '../regions/weatherAt';

export default {
  async 'GET /now'({ query, header }) {
    const [latitude, longitude] = [query.lat, query.lon].map((degrees) => (degrees ? Number(degrees) : NaN));
    const now = new Date();
    const calendars = await calendarsIn(header('x-lang') ?? '', now);
    const day = { lunar: { text: calendars.lunar.text }, calendars };
    // Of a place that nobody told there is no weather.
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
