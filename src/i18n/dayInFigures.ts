import { tpl } from './tpl';
import { tg } from './translate';

const MONTH_AND_DAY = '{m}月{d}日';

/** Most languages begin with the day. */
const inOrder = (m: number | string, d: number | string): string =>
  tg(MONTH_AND_DAY).startsWith('{d}') ? tpl(tg, MONTH_AND_DAY, { m, d }) : `${m}/${d}`;

/** Month and day in few figures: "12/5" for the fifth of December, or "5/12" where the reader writes it so. */
export const dayInFigures = (date: Date): string => inOrder(date.getMonth() + 1, date.getDate());

/** A chart's label where it is a day such as "12/5", as the service writes it; any other stays. */
export const dayLabel = (label: string): string =>
  label.replace(/^(\d{1,2})\/(\d{1,2})$/, (_, m: string, d: string) => inOrder(m, d));
