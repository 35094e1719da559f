import type { Profile } from '../../archive/profile';
import type { Area } from '../../core/area';

export default {
  'GET /': ({ mine }) => ({ profile: { gender: mine.one<Profile>('profile').read()?.gender ?? '' } }),
} satisfies Area;
