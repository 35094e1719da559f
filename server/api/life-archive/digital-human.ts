import { digitalHuman } from '../../archive/analyses/digitalHuman';
import { memberAsked } from '../../archive/family';
import type { Area } from '../../core/area';
import { sayTo } from '../../core/sayTo';

export default {
  'GET /': async (call) => digitalHuman(memberAsked(call), new Date(), await sayTo(call)),
} satisfies Area;
