import { inSimplified } from '../chinese/inSimplified';

import { DANGER_IN_EACH } from './dangerInEach';

const IS_OVER = new RegExp(
  Object.values(DANGER_IN_EACH)
    .map(({ over }) => over)
    .join('|'),
  'i',
);

/** "停好了" tells of a car. */
const PARKED = /停好了/g;

/** Whether somebody says that there is no danger any more. */
export const isOver = (text: string): boolean =>
  IS_OVER.test(inSimplified(text.normalize('NFC')).replace(PARKED, ''));

/** "出院一个月了" and "刚从医院回来"; "三个月了" may be how old a child is, and "老毛病" hurts a heart as well. */
const WAS_LONG_AGO =
  /出院[^，。]{0,2}(?:了|[一两二三四五六七八九十半几\d]+(?:天|周|个?月|年))|(?:年|个月)以?前的事|^(?!.*(?:现在|今天|昨|刚|又|还|最近)).*(?:小时候|年轻(?:时|的时候)|当年|高中|后来再没)|从(?:医院|急诊)[^，。]{0,3}(?:回|到家)/;

/** Whether somebody says that it happened before they were seen to. */
export const wasLongAgo = (text: string): boolean => WAS_LONG_AGO.test(inSimplified(text));
