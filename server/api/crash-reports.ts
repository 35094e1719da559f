import type { Area } from '../core/area';

export default {
  'POST /': ({ journal, body }) => journal('crashes', body),
} satisfies Area;
