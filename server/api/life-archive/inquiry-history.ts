import { clockOf, fmtDate } from '@/almanac/calendarDays';
import { speakerOf } from '../../core/speaker';
import { REPORT_IN_ENGLISH } from '../../english/report';
import { constitution25 } from '@/almanac/constitutions25';
import { inquiriesOf } from '../../archive/inquiries';
import type { Area } from '../../core/area';

export default {
  'GET /': (call) => ({
    records: inquiriesOf(call.mine)
      .list()
      .map(({ id, created_at, constitution, typeKey, report }) => {
        const time = new Date(created_at);
        const { lifeIndex, level, syndromeMain, syndromeMinor, sensing } = report;
        return {
          reportId: id,
          date: `${fmtDate(time)} ${clockOf(time)}`,
          lifeIndex,
          level,
          syndromeMain,
          syndromeMinor,
          summary: speakerOf(call, REPORT_IN_ENGLISH).all(report.balance.note),
          constitution: { name: constitution, element: constitution25(typeKey)?.element },
          findingsCount: Object.values(sensing).flatMap(({ items }) => items).length,
        };
      }),
  }),
} satisfies Area;
