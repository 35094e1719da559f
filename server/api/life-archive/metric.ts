import { parseDate } from '@/almanac/calendarDays';
import { memberAsked } from '../../archive/family';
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
    const person = memberAsked(call, memberId);
    return metricCardOf(person, { key: call.params.key, day, say: await sayTo(call) });
  },

  'PUT /:key/calibration': ({ mine, params, body }) => calibrate(mine, params.key, body),
  'DELETE /:key/calibration': ({ mine, params }) => forgetCalibration(mine, params.key),
} satisfies Area;
