import { inSimplified } from '../chinese/inSimplified';

import { DANGER_IN_EACH } from './dangerInEach';

const IS_OVER = new RegExp(
  Object.values(DANGER_IN_EACH)
    .map(({ over }) => over)
    .join('|'),
  'i',
);

/** Whether somebody says that there is no danger any more. */
export const isOver = (text: string): boolean => IS_OVER.test(inSimplified(text.normalize('NFC')));

/** "出院一个月了" */
const WAS_LONG_AGO =
  /出院[^，。]{0,2}(?:了|[一两二三四五六七八九十半几\d]+(?:天|周|个?月|年))|老毛病|(?:[一两二三四五六七八九十几]|\d+)(?:年|个月)(?:了|前)/;

/** Whether somebody says that it happened long ago. */
export const wasLongAgo = (text: string): boolean => WAS_LONG_AGO.test(inSimplified(text));
