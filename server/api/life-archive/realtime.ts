import { memberAsked, toldOf } from '../../archive/family';
import { ratedScores } from '../../life/moduleScores';
import { personOf } from '../../life/sections/person';
import type { Area } from '../../core/area';
import { EXAMINATIONS_IN_ENGLISH } from '../../english/examinations';
import { speakerOf } from '../../core/speaker';

const MODULES = ['emotions', 'wwq', 'inquiry', 'vitals', 'meridian'] as const;

export default {
  'GET /'(call) {
    const person = memberAsked(call, call.query.memberId);
    const now = new Date();
    const speaker = speakerOf(call, EXAMINATIONS_IN_ENGLISH);
    return {
      ...toldOf(person, ({ own }) => personOf(own, now, speaker)),
      moduleScores: ratedScores(person, now, MODULES),
    };
  },
} satisfies Area;
