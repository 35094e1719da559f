import { signedIn } from '../archive/signedIn';
import type { Area } from '../core/area';
import { earn, streakOf } from '../points/pointsBook';
import { luckOf } from '../reckoning/dayLuck';
import { personalTip } from '../reckoning/personalTip';

const STREAK_DAYS = 7;

export default {
  'GET /today'(call) {
    const own = signedIn(call, '请先登录后查看今日运气');
    earn(own, 'luck');
    if (streakOf(own, 'luck') === STREAK_DAYS) earn(own, 'luck_streak');
    return luckOf(own, new Date());
  },

  'POST /personal-tip': ({ mine }) => personalTip(mine),
} satisfies Area;
