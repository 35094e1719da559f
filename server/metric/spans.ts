import { addDays, fmtDate, parseDate } from '@/almanac/calendarDays';
import { zh } from '@/i18n/zh';
import type { Reading } from '../archive/readings';
import type { Say } from '../core/speaker';
import { dayAfter, daysFrom } from './periods';
import { meanReading, type Source } from './sources';

/** Days that are held against each other, on a metric's page and wherever somebody asks whether it got better. */
export const SPANS = zh({
  week: '近 7 天平均 {value}',
  weekBefore: '再往前 7 天平均 {value}',
  month: '近 30 天平均 {value}',
  first: '最初 7 天平均 {value}',
});
export type Span = keyof typeof SPANS;
export type Spans = Partial<Record<Span, Reading>>;

const DAYS = 7;

/** What the days up to one come to; `month` is given where it is known already. */
export function spansOf(source: Source, day: Date, month?: Reading): Spans {
  const mean = (first: Date, days = DAYS) =>
    meanReading(daysFrom(first, dayAfter(first, days - 1)).map(source.whole));
  const begun = source.begun?.();
  // Before that it is one of the last weeks.
  const isLongAgo = !!begun && begun <= addDays(fmtDate(day), -2 * DAYS);
  return {
    week: mean(dayAfter(day, 1 - DAYS)),
    weekBefore: mean(dayAfter(day, 1 - 2 * DAYS)),
    month: month ?? mean(dayAfter(day, -30), 30),
    first: isLongAgo ? mean(parseDate(begun)) : undefined,
  };
}

export const spansTold = (spans: Spans, tell: (mean: Reading) => string, say: Say): string[] =>
  Object.entries(SPANS).flatMap(([span, text]) => {
    const mean = spans[span as Span];
    return mean ? [say(text, { value: tell(mean) })] : [];
  });
