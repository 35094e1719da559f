import { timeOfDay } from './timeOfDay';
import { tpl, type Translate } from './tpl';

const partsOf = (date: Date) => ({ y: date.getFullYear(), m: date.getMonth() + 1, d: date.getDate() });
const isOfThisYear = (date: Date, now: Date) => date.getFullYear() === now.getFullYear();

/** A day by month and day, and by its year where that is another one. */
export const dayInWords = (t: Translate, date: Date, now = new Date()): string =>
  tpl(t, isOfThisYear(date, now) ? '{m}月{d}日' : '{y}年{m}月{d}日', partsOf(date));

/** The same with the time of day. */
export const momentInWords = (t: Translate, date: Date, now = new Date()): string =>
  tpl(t, isOfThisYear(date, now) ? '{m}月{d}日 {time}' : '{y}年{m}月{d}日 {time}', {
    ...partsOf(date),
    time: timeOfDay(date),
  });
