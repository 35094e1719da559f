import { digitalHuman } from '../../life/analyses/digitalHuman';
import { memberAsked } from '../../archive/family';
import type { Area } from '../../core/area';
import { speakerOf } from '../../core/speaker';

export default {
  'GET /': (call) => digitalHuman(memberAsked(call), new Date(), speakerOf(call).say),
} satisfies Area;
