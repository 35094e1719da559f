import { lifeModel } from '../../archive/analyses/lifeModel';
import { memberAsked } from '../../archive/family';
import type { Area } from '../../core/area';
import { sayTo } from '../../core/sayTo';

export default {
  'GET /': async (call) => lifeModel(memberAsked(call), new Date(), await sayTo(call)),
} satisfies Area;
