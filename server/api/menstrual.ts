import { cycleOn } from '../archive/cycle';
import type { Area } from '../core/area';

export default {
  'GET /prediction': ({ mine }) => cycleOn(mine, new Date()) ?? null,
} satisfies Area;
