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

const WAS_GRAVE =
  /昏|晕倒|晕过去|抽[搐筋]|糊涂|迷糊|胡话|走不稳|[没不](?:见)?好|还(?:是|在|有点)?[^，。]{0,2}[晕吐烧]/;
/** "到树底下喝了水，半个小时就好了": that was no heat stroke. */
export const hasCooled = (text: string): boolean => isOver(text) && !WAS_GRAVE.test(inSimplified(text));

/** "出院一个月了" and "刚从医院回来"; "三个月了" may be how old a child is, and "老毛病" hurts a heart as well. */
const WAS_LONG_AGO =
  /出院[^，。]{0,2}(?:了|[一两二三四五六七八九十半几\d]+(?:天|周|个?月|年))|(?:年|个月)以?前的事|^(?!.*(?:现在|今天|昨|刚|又|还|最近)).*(?:小时候|年轻(?:时|的时候)|当年|高中|后来再没)|从(?:医院|急诊)[^，。]{0,3}(?:回|到家)/;

/** Whether somebody says that it happened before they were seen to. */
export const wasLongAgo = (text: string): boolean => WAS_LONG_AGO.test(inSimplified(text));
