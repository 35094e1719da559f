import { parseDate } from '@/almanac/calendarDays';
import { memberAsked, toldOf } from '../../archive/family';
import type { Area } from '../../core/area';
import { refuse } from '../../core/refuse';
import { sayTo } from '../../core/sayTo';
import { calibrate, forgetCalibration } from '../../metric/calibration';
import { metricCardOf } from '../../metric/metricCard';

export default {
  async 'GET /:key'(call) {
    const { memberId, date } = call.query;
    const day = date ? parseDate(date) : new Date();
    if (Number.isNaN(+day)) refuse(400, '日期有误');
    const asked = { key: call.params.key, day, say: await sayTo(call) };
    return toldOf(memberAsked(call, memberId), (person) => metricCardOf(person, asked));
  },

  'PUT /:key/calibration': ({ mine, params, body }) => calibrate(mine, params.key, body),
  'DELETE /:key/calibration': ({ mine, params }) => forgetCalibration(mine, params.key),
} satisfies Area;
