import { parseDate } from '@/almanac/calendarDays';
import { textOf } from '@/core/requests/replyFields';
import { correctWaking } from '../../archive/sleepNights';
import type { Area } from '../../core/area';
import { refuse } from '../../core/refuse';

export default {
  'PUT /wake-corrections'({ mine, body }) {
    const day = parseDate(textOf(body.date));
    if (Number.isNaN(+day)) refuse(400, '日期有误');
    correctWaking(mine, day, body);
  },
} satisfies Area;
