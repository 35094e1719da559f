import { fullHour } from '@/almanac/clock';
import { DOUBLE_HOURS } from '@/almanac/doubleHours';
import { weightedLife } from '@/store/report/model/metrics';
import { typeOrBorn } from '../../archive/bornType';
import {
  isShared,
  isWrittenByUser,
  memberAsked,
  memberOf,
  SELF,
  toldOf,
  type Person,
} from '../../archive/family';
import { keptNow } from '../../life/keptNow';
import { describeLifeState, HOUR_ADVICE, type LifeState } from '../../archive/lifeState';
import { constitutionFields } from '../../reckoning/persona';
import { lifeScores } from '../../archive/scores/lifeScores';
import { meridianScores } from '../../archive/scores/meridianScores';
import type { Area, Call } from '../../core/area';
import { dayAsked } from '../../core/dayAsked';
import type { OwnRecords } from '../../core/records';
import { speakerOf } from '../../core/speaker';
import { planProgress } from '../../cultivation/planProgress';
import { planDaysOn } from '../../cultivation/plans';
import { PLANS_IN_ENGLISH } from '../../english/plans';

export default {
  'GET /'(call) {
    const { memberId = SELF } = call.query;
    const unshared = memberId !== SELF && unsharedMember(call, memberId);
    if (unshared) return Response.json(unshared);

    const day = dayAsked(call);
    return Response.json(
      toldOf(memberAsked(call, memberId), (person) => ({
        // Without a measurement there is no index: the app then says how to get one, or what is kept all the same.
        stateText: person.isSelf
          ? keptNow(person.own, new Date(), speakerOf(call, PLANS_IN_ENGLISH))
          : undefined,
        ...overviewOf(person, day, new Date()),
      })),
    );
  },
} satisfies Area;

function overviewOf(person: Person, day: Date, now: Date) {
  const { isSelf, name, relation, gender, avatar: avatarUrl, birthTime, own, outline } = person;
  const scores = lifeScores(own);
  const state = scores.on(day);
  const type = typeOrBorn(own, birthTime);
  const plan = isSelf && planDaysOn(own, now).length ? planProgress(own, now).percent : undefined;
  return {
    isSelf,
    name,
    relation,
    gender,
    avatarUrl,
    ...(outline?.length && { outline }),
    ...(type && { constitution: constitutionFields(type) }),
    ...(state && withTrend(describeLifeState(state, now), scores.whole(dayBefore(now)))),
    ...(state && { ziwu: doubleHoursOf(own, now) }),
    ...(plan !== undefined && { plan: { percent: plan } }),
  };
}

const dayBefore = (day: Date) => new Date(day.getFullYear(), day.getMonth(), day.getDate() - 1);

function withTrend(described: ReturnType<typeof describeLifeState>, yesterday: LifeState | undefined) {
  const rise = yesterday ? described.lifeIndex.value - weightedLife(yesterday) : 0;
  const trend = rise > 0 ? 'up' : rise < 0 ? 'down' : 'flat';
  return { ...described, lifeIndex: { ...described.lifeIndex, trend } };
}

const ENERGIES = { high: '气血充盛', normal: '气血平稳', low: '气血偏弱' };

/** The twelve double-hours of today as this person lives through them. */
function doubleHoursOf(own: OwnRecords, now: Date) {
  return meridianScores(own, now)?.map(({ name: organ, energy, status, isCurrent }, index) => {
    const { name, start } = DOUBLE_HOURS[index];
    return {
      name,
      organ,
      time: `${fullHour(start)}-${fullHour(start + 2)}`,
      energy,
      current: isCurrent,
      desc: `${name}${organ}当令，${ENERGIES[status]}。${HOUR_ADVICE[name]}`,
    };
  });
}

/** Of a relative who shares nothing the user sees no more than they have told each other. */
function unsharedMember(call: Call, memberId: string) {
  const member = memberOf(call, memberId);
  const { name, relation } = member;
  return isShared(call, member) || isWrittenByUser(call, member)
    ? undefined
    : { isSelf: false, name, relation, lifeIndex: null };
}
