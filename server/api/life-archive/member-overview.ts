import type { Area, Call } from '../../core/area';
import { SELF, type FamilyMember } from '../../archive/family';
import { describeLifeState, type LifeState } from '../../archive/lifeState';
import type { Profile } from '../../archive/profile';

export default {
  'GET /'(call) {
    const { state, ...person } = readPerson(call, call.query.memberId ?? SELF);
    // Without a measurement there is no index: the app then says how to get one.
    return Response.json({ ...person, ...(state && describeLifeState(state, new Date())) });
  },
} satisfies Area;

function readPerson({ mine }: Call, id: string) {
  if (id === SELF) {
    const { nickname, gender, avatar } = mine.one<Profile>('profile').read() ?? {};
    const state = mine.one<LifeState>('life-state').read();
    return { isSelf: true, name: nickname || '本人', gender, avatarUrl: avatar, state };
  }
  const { name, gender, state } = mine.many<FamilyMember>('family').get(id);
  return { isSelf: false, name, gender, state };
}
