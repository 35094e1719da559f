import { isCounterpart } from '@/persona/avatarNames';
import { innateTypeOf } from '../../archive/bornType';
import { currentType } from '../../archive/constitution';
import { constitutionFields, elementMeta, personaFor, RADAR_DIMS } from '../../reckoning/persona';
import type { Profile } from '../../archive/profile';
import { signedIn } from '../../archive/signedIn';
import { sayOfTypes } from '../../archive/temperaments/sayOfTypes';
import { gateFor } from '../../advice/gate';
import type { Area } from '../../core/area';
import { personOf } from '../../person/person';

export default {
  /** The user's type, as the latest inquiry found it or as they were born. */
  'GET /'(call) {
    const own = signedIn(call, '请先登录后查看五行气质');
    const isInnate = call.query.source === 'innate';
    const { birth_time, gender } = own.one<Profile>('profile').read() ?? {};
    const type = isInnate ? innateTypeOf(birth_time) : currentType(own);
    if (!type) return isInnate ? { needProfile: true } : { needInquiry: true };
    const say = sayOfTypes(call);
    const persona = personaFor(type, { gate: gateFor(personOf(own)), say });
    const figure = `${isCounterpart(persona.key, gender) ? 'counterpart-' : ''}${persona.key}`;
    return {
      constitution: constitutionFields(type, say),
      persona,
      elementMeta: elementMeta(type.element, say),
      radarDims: RADAR_DIMS.map(({ label, meaning, weight }) => ({
        label,
        meaning: say(meaning),
        weight: say(weight),
      })),
      digitalHuman: { image: `/api/v1/assets/qizhi-${figure}.jpg` },
    };
  },
} satisfies Area;
