import { addDays, fmtDate, parseDate } from '@/almanac/calendarDays';
import { entryIn } from '@/almanac/entryIn';
import { dayInWords } from '@/i18n/dayInWords';
import type { Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { MeasureHistoryRecord } from '../metricCard';

/** A day of measurements by its name. */
export function measureDayLabel(key: string, t: Translate, now = new Date()): string {
  const day = parseDate(key);
  if (Number.isNaN(+day)) return key;
  const today = fmtDate(now);
  if (key === today) return t('今天');
  if (key === addDays(today, -1)) return t('昨天');
  return dayInWords(t, day, now);
}

const SOURCES: Readonly<Record<string, string>> = zh({ auto: '自动监测', single: '单项测量' });

export const measureSourceLabel = ({ source }: Pick<MeasureHistoryRecord, 'source'>, t: Translate): string =>
  t(entryIn(SOURCES, source) ?? '微体检');
