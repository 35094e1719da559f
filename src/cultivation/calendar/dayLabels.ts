import { Solar, type Lunar } from 'lunar-typescript';

import { LUNAR_DAY_NAMES } from '@/almanac/lunarDates';
import { isZhLang } from '@/i18n/languageGroups';
import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

/**
 * The solar terms and the festivals that a calendar of practice names, as those who read no Chinese see them. A day of
 * the calendar has no room for a whole name.
 */
const SHORT_NAMES: readonly string[] = zh([
  '立春（短）',
  '雨水（短）',
  '惊蛰（短）',
  '春分（短）',
  '清明（短）',
  '谷雨（短）',
  '立夏（短）',
  '小满（短）',
  '芒种（短）',
  '夏至（短）',
  '小暑（短）',
  '大暑（短）',
  '立秋（短）',
  '处暑（短）',
  '白露（短）',
  '秋分（短）',
  '寒露（短）',
  '霜降（短）',
  '立冬（短）',
  '小雪（短）',
  '大雪（短）',
  '冬至（短）',
  '小寒（短）',
  '大寒（短）',
  '龙头节（短）',
  '寒食节（短）',
  '上巳节（短）',
  '寒衣节（短）',
  '下元节（短）',
  '春节（短）',
  '元宵节（短）',
  '端午节（短）',
  '七夕（短）',
  '中元节（短）',
  '中秋节（短）',
  '重阳节（短）',
  '除夕（短）',
  '腊八节（短）',
  '祭灶节（短）',
  '元旦（短）',
  '劳动节（短）',
  '国庆节（短）',
  '建军节（短）',
  '建党节（短）',
  '植树节（短）',
  '教师节（短）',
  '儿童节（短）',
  '妇女节（短）',
  '母亲节（短）',
  '父亲节（短）',
  '圣诞节（短）',
  '感恩节（短）',
  '中国人民警察节（短）',
  '警察节（短）',
]);

const shortNameOf = (name: string) => SHORT_NAMES.find((short) => short === `${name}（短）`);

/** The almanac's own names, where people say it shorter. */
const USUAL_NAMES: Readonly<Record<string, string>> = { 七夕节: '七夕', 元旦节: '元旦', 祭灶日: '祭灶节' };

/** The festivals of a day that people keep: the almanac also knows days of housing and of frogs. */
export function festivalsOf(lunar: Lunar): string[] {
  const solar = lunar.getSolar();
  return [
    ...lunar.getFestivals(),
    ...solar.getFestivals(),
    ...lunar.getOtherFestivals(),
    ...solar.getOtherFestivals(),
  ]
    .map((name) => USUAL_NAMES[name] ?? name)
    .filter((name) => shortNameOf(name));
}

const lunarOf = (date: string): Lunar => {
  const [year, month, day] = date.split('-').map(Number);
  return Solar.fromYmd(year, month, day).getLunar();
};

const MOST_REMEMBERED = 5000;

/** A month asks for 42 labels each time that it is drawn. A day that the almanac lacks has an empty one. */
function remembered(labelOf: (lunar: Lunar) => string) {
  const labels = new Map<string, string>();
  return (date: string): string => {
    const known = labels.get(date);
    if (known !== undefined) return known;
    let label = '';
    try {
      label = labelOf(lunarOf(date));
    } catch {
      // October 1582 lacks ten days.
    }
    if (labels.size > MOST_REMEMBERED) labels.clear();
    labels.set(date, label);
    return label;
  };
}

/** What a Chinese calendar writes under a day: its solar term, its festival or its lunar day. */
export const lunarSub = remembered(
  (lunar) => lunar.getJieQi() || (festivalsOf(lunar)[0] ?? lunar.getDayInChinese()),
);

/** The same for those who read no Chinese: a name or the number of a lunar day. */
const shortSub = remembered(
  (lunar) =>
    shortNameOf(lunar.getJieQi() || festivalsOf(lunar)[0]) ??
    String(LUNAR_DAY_NAMES.indexOf(lunar.getDayInChinese()) + 1),
);

export function lunarLabel(date: string, language: string, t: Translate): string {
  if (isZhLang(language)) return t(lunarSub(date));
  const short = shortSub(date);
  return Number(short) ? tpl(t, '农历第{n}日（短）', { n: short }) : t(short);
}

/** The name of a solar term or a festival that the server sent; empty where the language has none for it. */
export const lunarTermLabel = (name: string, language: string, t: Translate): string =>
  t(isZhLang(language) ? name : (shortNameOf(name) ?? ''));

/** Such as "丙午马年 冬月十五". */
export function ganzhiOf(date: string): string {
  try {
    const lunar = lunarOf(date);
    const year = `${lunar.getYearInGanZhi()}${lunar.getYearShengXiao()}年`;
    return `${year} ${lunar.getMonthInChinese()}月${lunar.getDayInChinese()}`;
  } catch {
    return '';
  }
}
