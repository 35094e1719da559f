import type { Area } from '../area';

export default {
  'POST /': ({ journal, body }) => journal('crashes', body),
} satisfies Area;
