import type { Area } from '../area';

export default {
  'POST /track': ({ journal, body }) => journal('analytics', body),
} satisfies Area;
