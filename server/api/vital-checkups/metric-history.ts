import { parseDate } from '@/almanac/calendarDays';
import type { Area } from '../../core/area';
import { refuse } from '../../core/refuse';
import { sayTo } from '../../core/sayTo';
import { measureRecords } from '../../metric/measureRecords';

const MOST = 200;

export default {
  async 'GET /'(call) {
    const { metric: key = '', date, limit = '50' } = call.query;
    if (date && Number.isNaN(+parseDate(date))) refuse(400, '日期有误');
    const count = Math.min(MOST, Math.max(1, Math.floor(Number(limit)) || 1));
    return { records: measureRecords(call.mine, { key, date, limit: count, say: await sayTo(call) }) };
  },
} satisfies Area;
