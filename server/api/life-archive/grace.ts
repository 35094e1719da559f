import { graceOf } from '../../archive/analyses/digitalHuman';
import { memberAsked } from '../../archive/family';
import type { Area } from '../../core/area';
import { speakerOf } from '../../core/speaker';
import { PLANS_IN_ENGLISH } from '../../english/plans';

export default {
  'GET /': (call) => graceOf(memberAsked(call), new Date(), speakerOf(call, PLANS_IN_ENGLISH)),
} satisfies Area;
