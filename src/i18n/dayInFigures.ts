import { fmtDate, parseDate } from '@/almanac/calendarDays';

import { isZhLang } from './languageGroups';
import { COMMON_FIGURES } from './languages';
import { getRuntimeLanguage } from './runtimeLanguage';
import { inReadersClock, timeOfDay } from './timeOfDay';
import { tpl } from './tpl';
import { tg } from './translate';

const MONTH_AND_DAY = '{m}月{d}日';

/** Most languages begin with the day. Those with characters for month and day have none in figures. */
const inOrder = (m: number | string, d: number | string): string =>
  /[月월]/.test(tg(MONTH_AND_DAY)) ? `${m}/${d}` : tpl(tg, MONTH_AND_DAY, { m, d });

/** Month and day in few figures: "12/5" for the fifth of December, or "5/12" where the reader writes it so. */
export const dayInFigures = (date: Date): string => inOrder(date.getMonth() + 1, date.getDate());

const isOfThisYear = (date: Date) => date.getFullYear() === new Date().getFullYear();

/** Such as "12/5 09:05"; a day of another year has that too. */
export const momentInFigures = (date: Date): string =>
  isOfThisYear(date) ? `${dayInFigures(date)} ${timeOfDay(date)}` : momentInFull(+date);

/** The day in a list, where Chinese has "12-05"; one of another year has that too. */
export function dayInList(date: Date): string {
  if (!isOfThisYear(date)) return daysInFull(fmtDate(date));
  return isZhLang(getRuntimeLanguage()) ? fmtDate(date).slice(5) : dayInFigures(date);
}

/** Such as "12-05 09:05"; empty for a text that is no time. */
export function momentInList(moment: string | number): string {
  const date = new Date(moment);
  return Number.isNaN(date.getTime()) ? '' : `${dayInList(date)} ${timeOfDay(date)}`;
}

/** A chart's label where it is a day such as "12/5" or an hour, as the service writes it; any other stays. */
export const dayLabel = (label: string): string =>
  inReadersClock(label).replace(/^(\d{1,2})\/(\d{1,2})$/, (_, m: string, d: string) => inOrder(m, d));

/** Days with their year, such as "2027-01-16", as the reader writes them: "16.1.2027". The rest of the text stays. */
export const daysInFull = (text: string): string =>
  isZhLang(getRuntimeLanguage())
    ? text
    : text.replace(/(?<!\d)\d{4}-\d{2}-\d{2}(?!\d)/g, (day) => {
        const date = parseDate(day);
        return Number.isNaN(+date) ? day : date.toLocaleDateString(getRuntimeLanguage(), COMMON_FIGURES);
      });

/** A moment such as "2027-01-16 09:05" as the reader writes it; empty for a text that is no time. */
export function momentInFull(moment: string | number): string {
  const date = new Date(moment);
  return Number.isNaN(date.getTime()) ? '' : `${daysInFull(fmtDate(date))} ${timeOfDay(date)}`;
}

/** Year and month in figures: "2027/1", or "1/2027" where the month comes first. */
export const monthInFigures = (date: Date): string => {
  const [year, month] = [date.getFullYear(), date.getMonth() + 1];
  const endsInYear = /\d{4}$/.test(daysInFull(fmtDate(date)));
  return endsInYear ? `${month}/${year}` : `${year}/${month}`;
};

/** All others write a comma. The phone's engine doesn't tell: it gives every language a point. */
const WITH_POINT = ['zh', 'en', 'ja', 'ko', 'th', 'hi', 'ms', 'ar'];

const hasPoint = (language = getRuntimeLanguage()) => WITH_POINT.includes(language.split('-')[0]);

/** A number that is being typed, which rules know with a point. */
export const asTypedThere = (plain: string): string => (hasPoint() ? plain : plain.replace('.', ','));

/** A measured number with the reader's decimal sign: "36,2". */
export const inReadersFigures = (value: string | number, language?: string): string =>
  hasPoint(language) ? String(value) : String(value).replace(/(?<=^\D{0,3}\d{1,15})\.(?=\d{1,15}\D*$)/, ',');

const UNIT =
  '(?:[%°]|(?:mmol|ммоль|mg|мг|g|г|kg|кг|cm|см|km|км|m|м|ml|ms|мс|s|h|ч|час\\p{L}*|Std|Stunden?|heures?|horas?|giờ|jam|kcal|ккал|[KMGКМГ][BБ])(?!\\p{L}))';
/** Without a unit it may be a version or somebody's own figures. */
const BEFORE_UNIT = new RegExp(
  `(?<![\\p{L}\\d.,])(\\d+)\\.(\\d{1,2})(?=(?:\\s?[-–/]\\s?\\d+(?:[.,]\\d+)?)?\\s?${UNIT})`,
  'gu',
);
const PRICE = /(?<=[¥€$£]\s?)(\d+)\.(\d{2})(?!\d)/g;
const ALONE = /^([<>≤≥±+−-]?\s?\d+)\.(\d{1,2})$/;
/** Where days are written "25.12" too, whoever shows another number than these says so. */
const NO_DAY = /^([<>≤≥±+−-]?\s?(?:0|3[2-9]|[4-9]\d|\d{3,}))\.(\d{1,2})$|^(\d+)\.(0|1[3-9]|[2-9]\d)$/;

/** Any text as its reader writes days and measured numbers: "16.1.2027, 36,2 °C". */
export function inReadersForm(text: string): string {
  const written = text.includes('-') ? daysInFull(text) : text;
  if (!written.includes('.') || hasPoint()) return written;
  const measured = written.replace(BEFORE_UNIT, '$1,$2').replace(PRICE, '$1,$2');
  const alone = tg(MONTH_AND_DAY) === '{d}.{m}' ? NO_DAY : ALONE;
  return alone.test(measured) ? measured.replace('.', ',') : measured;
}
