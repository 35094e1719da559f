import type { UserPrefs } from '@/core/preferences/userPrefs';
import type { Area } from '../area';

export default {
  'GET /preferences': ({ mine }) => mine.one<UserPrefs>('preferences').read() ?? {},
  'PUT /preferences': ({ mine, body }) => mine.one<UserPrefs>('preferences').merge(body),
} satisfies Area;
