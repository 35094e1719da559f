import type { Area } from '../core/area';

export default {
  'GET /latest': ({ own }) => own.many('pulse-diagnoses').list({ limit: 1 }).at(0),
} satisfies Area;
