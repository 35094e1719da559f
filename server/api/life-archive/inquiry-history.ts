import { clockOf, fmtDate } from '@/almanac/calendarDays';
import { inquiriesOf } from '../../archive/inquiries';
import type { Area } from '../../core/area';

export default {
  'GET /': ({ mine }) => ({
    records: inquiriesOf(mine)
      .list()
      .map(({ id, created_at, constitution, report }) => {
        const time = new Date(created_at);
        const { lifeIndex, level, syndromeMain, syndromeMinor } = report;
        return {
          reportId: id,
          date: `${fmtDate(time)} ${clockOf(time)}`,
          lifeIndex,
          level,
          syndromeMain,
          syndromeMinor,
          summary: report.balance.note,
          constitution: { name: constitution },
        };
      }),
  }),
} satisfies Area;
