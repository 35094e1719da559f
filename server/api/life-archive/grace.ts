import { graceOf } from '../../archive/analyses/digitalHuman';
import { memberAsked } from '../../archive/family';
import type { Area } from '../../core/area';
import { speakerOf } from '../../core/speaker';
import { planInEnglish } from '../../english/plans';

export default {
  'GET /': (call) => graceOf(memberAsked(call), new Date(), speakerOf(call, planInEnglish)),
} satisfies Area;
