import { memberAsked, toldOf } from '../../archive/family';
import { ratedScores } from '../../archive/scores/moduleScores';
import { personOf } from '../../archive/sections/person';
import type { Area } from '../../core/area';
import { sayTo } from '../../core/sayTo';

const MODULES = ['emotions', 'wwq', 'inquiry', 'vitals', 'meridian'] as const;

export default {
  async 'GET /'(call) {
    const person = memberAsked(call, call.query.memberId);
    const now = new Date();
    const reader = { say: await sayTo(call), isChinese: /^zh/i.test(call.header('x-lang') || 'zh-CN') };
    return {
      ...toldOf(person, ({ own }) => personOf(own, now, reader)),
      moduleScores: ratedScores(person, now, MODULES),
    };
  },
} satisfies Area;
