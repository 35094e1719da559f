import { parseDate } from '@/almanac/calendarDays';
import type { Area } from '../../core/area';
import { refuse } from '../../core/refuse';
import { dimensionCard } from '../../examinations/dimensionCard';

export default {
  'GET /:key'({ own, params, query, header }) {
    const asked = parseDate(query.date ?? '');
    const day = Number.isNaN(asked.getTime()) ? new Date() : asked;
    const isChinese = /^zh/i.test(header('x-lang') || 'zh-CN');
    return dimensionCard(own, { key: params.key, day, isChinese }) ?? refuse(404, '没有这一项检查');
  },
} satisfies Area;
