import { MAY_I } from '../person/mayI';

/** "能不能少吃点盐" and "吃这个会胖吗" tell nothing of anybody, nor does what follows. */
export const ASKS_WHETHER = new RegExp(
  `(?<!不)(?:${MAY_I})[^，。？?]{0,4}[吃喝用服][^，。？?]*|[吃喝用服](?![着了过])[^，。？?]{1,8}会[^，。？?]{1,8}[吗么呢]`,
  'g',
);

/**
 * "是肾不好吗", "会不会是癌", "怕得糖尿病", "是颈椎还是中风", "要吃激素吗". Of a child on its way and of allergies a doubt is
 * enough.
 */
const WONDERS = new RegExp(
  [
    '(?:会不会|是不是|该不会|(?:怕|担心)(?:自己|会)*[得是])(?![^，。；]*(?:怀|孕|过敏))[^，。；]{1,10}',
    '(?:会不会|会|是不是|是|算)[^，。；]{1,10}[吗么呢]',
    '是[^，。；]{1,8}还是[^，。；]{1,10}',
    '[吃喝用服打][^，。；]{1,8}(?:好不好|行不行|[行好]吗|可以吗|有用吗|安全吗|伤身吗)',
    '要(?:不要)?[吃喝用服打][^，。；]{1,8}[吗么]',
    '吃得消',
  ].join('|'),
  'g',
);

/** "肺癌早期有什么症状" and "乙肝会传染吗" name an illness that nobody has told of. */
const ASKS_ABOUT_ILLNESS = /早期|征兆|前兆|症状|表现|传染|遗传|怎么(?:得|来)的|什么是/;
const IS_THEIRS =
  /我|有(?!什么|啥|哪|没)|得[了过]|患|确诊|查出|[吃打用服]着|[爸妈公婆爷奶]|老[公婆人]|孩子|宝宝/;
/** "乙肝疫苗" keeps it away. */
const AGAINST_ILLNESS = /(?:[甲乙戊]型?肝炎?|肺炎|结核|带状疱疹|[宫颈胃肠肺乳腺肝]{1,3}癌)(?=疫苗|筛查)/g;

/** What is left of what somebody said without the questions that tell nothing of them. */
export const withoutQuestions = (text: string): string =>
  text
    .split(/(?<=[，。；！？])/)
    .filter((clause) => !ASKS_ABOUT_ILLNESS.test(clause) || IS_THEIRS.test(clause))
    .join('')
    .replace(ASKS_WHETHER, '')
    .replace(WONDERS, '')
    .replace(AGAINST_ILLNESS, '');
