import type { ArchiveRange } from '@/core/chart/chartSeries';
import { zh } from '@/i18n/zh';

/** What a curve shows of each period. */
export const TREND_RANGE_LABELS: Record<ArchiveRange, string> = zh({
  day: '日 · 逐小时',
  week: '周 · 7天',
  month: '月 · 近30天',
  year: '年 · 12个月',
});
