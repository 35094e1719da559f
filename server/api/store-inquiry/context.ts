import { shichen } from '@/almanac/doubleHours';
import { currentTerm, seasonalSkyText } from '@/almanac/solarTerms';
import type { Area } from '../../core/area';
import { placeNamed } from '../../regions/placeNamed';
import { weatherAt } from '../../regions/weatherAt';
import { storeOf } from '../../stores/storeSessions';

export default {
  'GET /'(call) {
    storeOf(call);
    const now = new Date();
    const { name, nextName, daysToNext } = currentTerm(now);
    const place = placeNamed(call.query.place ?? '');
    return {
      term: { name, nextName, daysToNext, sky: seasonalSkyText(name) },
      shichen: shichen(now),
      place: place ?? null,
      weather: place ? weatherAt({ ...place, now }) : null,
    };
  },
} satisfies Area;
