import type { Area } from '../core/area';

export default {
  'POST /track': ({ journal, body }) => journal('analytics', body),
} satisfies Area;
