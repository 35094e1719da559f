import { dayAsked } from '../../archive/analyses/dayAsked';
import { emotionAnalysis } from '../../archive/analyses/emotionAnalysis';
import { memberAsked } from '../../archive/family';
import type { Area } from '../../core/area';
import { sayTo } from '../../core/sayTo';

export default {
  'GET /': async (call) => emotionAnalysis(memberAsked(call), dayAsked(call), await sayTo(call)),
} satisfies Area;
