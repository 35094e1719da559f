import { meridianAnalysis } from '../../archive/analyses/meridianAnalysis';
import { memberAsked } from '../../archive/family';
import type { Area } from '../../core/area';
import { sayTo } from '../../core/sayTo';

export default {
  'GET /': async (call) => meridianAnalysis(memberAsked(call), new Date(), await sayTo(call)),
} satisfies Area;
