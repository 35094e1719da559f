import { removeHandReading } from '../../archive/handReadings';
import type { Area } from '../../core/area';
import { dayOfKey } from '../../core/dayAsked';
import { limitAsked } from '../../core/pageOf';
import { speakerOf } from '../../core/speaker';
import { measureRecords } from '../../metric/measureRecords';

const MOST = 200;

export default {
  'GET /'(call) {
    const { metric: key = '', date } = call.query;
    if (date) dayOfKey(date);
    const limit = limitAsked(call.query, { usual: 50, most: MOST });
    return { records: measureRecords(call.mine, { key, date, limit, say: speakerOf(call).say }) };
  },

  'DELETE /:id'({ mine, params }) {
    const [metric, at] = params.id.split('-');
    removeHandReading(mine, metric, Number(at) || 0);
  },
} satisfies Area;
