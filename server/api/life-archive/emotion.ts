import { emotionAnalysis } from '../../archive/analyses/emotionAnalysis';
import { memberAsked } from '../../archive/family';
import type { Area } from '../../core/area';
import { dayAsked } from '../../core/dayAsked';
import { sayTo } from '../../core/sayTo';

export default {
  'GET /': async (call) => emotionAnalysis(memberAsked(call), dayAsked(call), await sayTo(call)),
} satisfies Area;
