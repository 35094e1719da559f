import type { Area } from '../../core/area';
import { SELF, type FamilyMember } from '../../archive/family';
import type { Profile } from '../../archive/profile';

export default {
  'GET /'({ mine }) {
    const { nickname, gender } = mine.one<Profile>('profile').read() ?? {};
    const self = { id: SELF, name: nickname || '本人', relation: '本人', gender, isSelf: true };
    const others = mine.many<FamilyMember>('family').list({ oldestFirst: true });
    return { members: [self, ...others.map(({ state, ...member }) => ({ ...member, isSelf: false }))] };
  },
} satisfies Area;
