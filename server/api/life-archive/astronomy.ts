import { memberAsked, toldOf } from '../../archive/family';
import { ratedScores } from '../../life/moduleScores';
import { heavenOf } from '../../life/sections/heaven';
import type { Area } from '../../core/area';
import { speakerOf } from '../../core/speaker';

const MODULES = [
  'astronomy',
  'wuyun',
  'jieqi',
  'weather',
  'bazi',
  'wuxing',
  'genetic',
  'familyHistory',
] as const;

export default {
  'GET /'(call) {
    const person = memberAsked(call, call.query.memberId);
    const now = new Date();
    const { say } = speakerOf(call);
    return {
      ...toldOf(person, (one) => heavenOf(one, now, say)),
      moduleScores: ratedScores(person, now, MODULES),
    };
  },
} satisfies Area;
