import type { Area } from '../core/area';
import { refuse } from '../core/refuse';
import { placeNamed } from '../regions/placeNamed';
import { weatherAt } from '../regions/weatherAt';

/** Stands in for the weather service: the replies are in its form, without ours around them. */
export default {
  'GET /v1/search'({ query }) {
    const place = placeNamed(query.name ?? '');
    return Response.json(place ? { results: [place] } : {});
  },
  'GET /v1/forecast'({ query }) {
    const [latitude, longitude] = [Number(query.latitude), Number(query.longitude)];
    if (!query.latitude || !query.longitude || !Number.isFinite(latitude + longitude)) {
      refuse(400, '缺少经纬度');
    }
    return Response.json({ current: weatherAt({ latitude, longitude, now: new Date() }) });
  },
} satisfies Area;
