import { parseDate } from '@/almanac/calendarDays';
import type { Area } from '../../core/area';
import { readsChinese } from '../../core/readsChinese';
import { refuse } from '../../core/refuse';
import { dimensionCard } from '../../examinations/dimensionCard';

export default {
  'GET /:key'(call) {
    const { own, params, query } = call;
    const asked = parseDate(query.date ?? '');
    const day = Number.isNaN(asked.getTime()) ? new Date() : asked;
    return (
      dimensionCard(own, { key: params.key, day, isChinese: readsChinese(call) }) ??
      refuse(404, '没有这一项检查')
    );
  },
} satisfies Area;
