import { memberAsked } from '../../archive/family';
import { threeTalentsOf } from '../../archive/sections/threeTalents';
import type { Area } from '../../core/area';

export default {
  'GET /': (call) => threeTalentsOf(memberAsked(call, call.query.memberId), new Date()),
} satisfies Area;
