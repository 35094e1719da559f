import { meridianAnalysis } from '../../archive/analyses/meridianAnalysis';
import { memberAsked } from '../../archive/family';
import type { Area } from '../../core/area';
import { speakerOf } from '../../core/speaker';

export default {
  'GET /': (call) => meridianAnalysis(memberAsked(call), new Date(), speakerOf(call).say),
} satisfies Area;
