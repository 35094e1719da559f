import { parseDate } from '@/almanac/calendarDays';
import { currentType } from '../../archive/constitution';
import { isShared, familyOf, memberAsked, SELF } from '../../archive/family';
import { describeLifeState } from '../../archive/lifeState';
import { constitutionFields } from '../../archive/persona';
import { lifeScores } from '../../archive/scores/lifeScores';
import type { Area, Call } from '../../core/area';

export default {
  'GET /'(call) {
    const { memberId = SELF, date } = call.query;
    const unshared = memberId !== SELF && unsharedMember(call, memberId);
    if (unshared) return Response.json(unshared);

    const { isSelf, name, relation, gender, avatar: avatarUrl, own } = memberAsked(call, memberId);
    const state = lifeScores(own).on(date ? parseDate(date) : new Date());
    const type = currentType(own);
    return Response.json({
      isSelf,
      name,
      relation,
      gender,
      avatarUrl,
      ...(type && { constitution: constitutionFields(type) }),
      // Without a measurement there is no index: the app then says how to get one.
      ...(state && describeLifeState(state, new Date())),
    });
  },
} satisfies Area;

/** Of a relative who shares nothing the user sees no more than they have told each other. */
function unsharedMember(call: Call, memberId: string) {
  const member = familyOf(call.mine).get(memberId);
  const { name, relation } = member;
  return isShared(call, member) ? undefined : { isSelf: false, name, relation, lifeIndex: null };
}
