import type { UserPrefs } from '@/core/preferences/userPrefs';
import type { RealNameStatus } from '@/settings/realNameApi';
import type { Area } from '../core/area';

export default {
  'GET /preferences': ({ mine }) => mine.one<UserPrefs>('preferences').read() ?? {},
  'PUT /preferences': ({ mine, body }) => mine.one<UserPrefs>('preferences').merge(body),

  'GET /realname': ({ mine }) => mine.one<RealNameStatus>('real-name').read() ?? { verified: false },
} satisfies Area;
