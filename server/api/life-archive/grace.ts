import { graceOf } from '../../life/analyses/digitalHuman';
import { memberAsked } from '../../archive/family';
import type { Area } from '../../core/area';
import { speakerOf } from '../../core/speaker';
import { PLANS_IN_ENGLISH } from '../../english/plans';
import { TYPES_IN_ENGLISH } from '../../archive/temperaments/typesInEnglish';

const GRACE_IN_ENGLISH = { ...PLANS_IN_ENGLISH, ...TYPES_IN_ENGLISH };

export default {
  'GET /': (call) => graceOf(memberAsked(call), new Date(), speakerOf(call, GRACE_IN_ENGLISH)),
} satisfies Area;
