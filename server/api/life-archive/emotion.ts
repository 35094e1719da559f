import { emotionAnalysis } from '../../life/analyses/emotionAnalysis';
import { memberAsked } from '../../archive/family';
import type { Area } from '../../core/area';
import { dayAsked } from '../../core/dayAsked';
import { speakerOf } from '../../core/speaker';

export default {
  'GET /': (call) => emotionAnalysis(memberAsked(call), dayAsked(call), speakerOf(call).say),
} satisfies Area;
