import { memberAsked, toldOf } from '../../archive/family';
import type { Area } from '../../core/area';
import { dayAsked } from '../../core/dayAsked';
import { speakerOf } from '../../core/speaker';
import { calibrate, forgetCalibration } from '../../archive/calibration';
import { metricCardOf } from '../../metric/metricCard';

export default {
  'GET /:key'(call) {
    const asked = { key: call.params.key, day: dayAsked(call), say: speakerOf(call).say };
    return toldOf(memberAsked(call, call.query.memberId), (person) => metricCardOf(person, asked));
  },

  'PUT /:key/calibration': ({ mine, params, body }) => calibrate(mine, params.key, body),
  'DELETE /:key/calibration': ({ mine, params }) => forgetCalibration(mine, params.key),
} satisfies Area;
