import { memberAsked, toldOf } from '../../archive/family';
import { ratedScores } from '../../life/moduleScores';
import { earthOf } from '../../life/sections/earth';
import type { Area } from '../../core/area';
import { speakerOf } from '../../core/speaker';

const MODULES = ['region', 'climate', 'terrain', 'water', 'dwelling', 'diet'] as const;

export default {
  'GET /'(call) {
    const person = memberAsked(call, call.query.memberId);
    const now = new Date();
    const { say } = speakerOf(call);
    return {
      ...toldOf(person, (one) => earthOf(one, now, say)),
      moduleScores: ratedScores(person, now, MODULES),
    };
  },
} satisfies Area;
