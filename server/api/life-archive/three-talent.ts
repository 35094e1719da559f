import { memberAsked } from '../../archive/family';
import { threeTalentsOf } from '../../life/sections/threeTalents';
import type { Area } from '../../core/area';

export default {
  'GET /': (call) => threeTalentsOf(memberAsked(call, call.query.memberId), new Date()),
} satisfies Area;
