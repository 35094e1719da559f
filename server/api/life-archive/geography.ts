import { memberAsked } from '../../archive/family';
import { ratedScores } from '../../archive/scores/moduleScores';
import { earthOf } from '../../archive/sections/earth';
import type { Area } from '../../core/area';
import { sayTo } from '../../core/sayTo';

const MODULES = ['region', 'climate', 'terrain', 'water', 'dwelling', 'diet'] as const;

export default {
  async 'GET /'(call) {
    const person = memberAsked(call, call.query.memberId);
    const now = new Date();
    return { ...earthOf(person, now, await sayTo(call)), moduleScores: ratedScores(person, now, MODULES) };
  },
} satisfies Area;
