import type { Area } from '../../core/area';
import { dayOfKey } from '../../core/dayAsked';
import { limitAsked } from '../../core/pageOf';
import { sayTo } from '../../core/sayTo';
import { measureRecords } from '../../metric/measureRecords';

const MOST = 200;

export default {
  async 'GET /'(call) {
    const { metric: key = '', date } = call.query;
    if (date) dayOfKey(date);
    const limit = limitAsked(call.query, { usual: 50, most: MOST });
    return { records: measureRecords(call.mine, { key, date, limit, say: await sayTo(call) }) };
  },
} satisfies Area;
