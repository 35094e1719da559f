import { lifeModel } from '../../life/analyses/lifeModel';
import { memberAsked } from '../../archive/family';
import type { Area } from '../../core/area';
import { speakerOf } from '../../core/speaker';

export default {
  'GET /': (call) => lifeModel(memberAsked(call), new Date(), speakerOf(call).say),
} satisfies Area;
