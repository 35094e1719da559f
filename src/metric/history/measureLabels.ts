import { addDays, fmtDate } from '@/almanac/calendarDays';
import { entryIn } from '@/almanac/entryIn';
import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { MeasureHistoryRecord } from '../metricCard';

/** A day of measurements by its name. */
export function measureDayLabel(key: string, t: Translate, now = new Date()): string {
  const [, year, month, day] = /^(\d{4})-(\d{2})-(\d{2})$/.exec(key)?.map(Number) ?? [];
  if (!year) return key;
  const today = fmtDate(now);
  if (key === today) return t('今天');
  if (key === addDays(today, -1)) return t('昨天');
  if (year === now.getFullYear()) return tpl(t, '{m}月{d}日', { m: month, d: day });
  return tpl(t, '{y}年{m}月{d}日', { y: year, m: month, d: day });
}

const SOURCES: Readonly<Record<string, string>> = zh({ auto: '自动监测', single: '单项测量' });

export const measureSourceLabel = ({ source }: Pick<MeasureHistoryRecord, 'source'>, t: Translate): string =>
  t(entryIn(SOURCES, source) ?? '微体检');
