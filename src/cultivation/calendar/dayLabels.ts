import { Solar, type Lunar } from 'lunar-typescript';

import { entryIn } from '@/almanac/entryIn';
import { LUNAR_DAY_NAMES } from '@/almanac/lunarDates';

/** A solar term for those who read no Chinese, short enough for a day of the calendar. */
const SHORT_TERMS: Readonly<Record<string, string>> = {
  立春: 'Spring',
  雨水: 'Rain',
  惊蛰: 'Insects',
  春分: 'Equinox',
  清明: 'Qingming',
  谷雨: 'Grain rain',
  立夏: 'Summer',
  小满: 'Buds',
  芒种: 'Grain',
  夏至: 'Solstice',
  小暑: 'Warm',
  大暑: 'Hot',
  立秋: 'Autumn',
  处暑: 'Cooler',
  白露: 'Dew',
  秋分: 'Equinox',
  寒露: 'Cold dew',
  霜降: 'Frost',
  立冬: 'Winter',
  小雪: 'Snow',
  大雪: 'Big snow',
  冬至: 'Solstice',
  小寒: 'Cold',
  大寒: 'Icy',
};

/** The festivals that a calendar of practice names. */
const SHORT_FESTIVALS: Readonly<Record<string, string>> = {
  寒衣节: 'Ancestors',
  春节: 'Lunar NY',
  元宵节: 'Lanterns',
  端午节: 'Dragon Boat',
  七夕: 'Qixi',
  中元节: 'Ghosts',
  中秋节: 'Mid-Autumn',
  重阳节: 'Double Ninth',
  除夕: 'NY’s Eve',
  腊八节: 'Laba',
  祭灶节: 'Kitchen God',
  元旦: 'New Year',
  劳动节: 'Labor Day',
  国庆节: 'National Day',
  建军节: 'Army Day',
  建党节: 'Party Day',
  植树节: 'Arbor Day',
  教师节: 'Teachers',
  儿童节: 'Children',
  妇女节: 'Women’s Day',
  母亲节: 'Mother’s Day',
  父亲节: 'Father’s Day',
  圣诞节: 'Christmas',
  感恩节: 'Thanksgiving',
  中国人民警察节: 'Police Day',
  警察节: 'Police Day',
};

/** The almanac's own names, where people say it shorter. */
const SHORT_NAMES: Readonly<Record<string, string>> = { 七夕节: '七夕', 元旦节: '元旦', 祭灶日: '祭灶节' };

/** The festivals of a day that people keep: the almanac also knows days of housing and of frogs. */
export function festivalsOf(lunar: Lunar): string[] {
  const solar = lunar.getSolar();
  return [
    ...lunar.getFestivals(),
    ...solar.getFestivals(),
    ...lunar.getOtherFestivals(),
    ...solar.getOtherFestivals(),
  ]
    .map((name) => SHORT_NAMES[name] ?? name)
    .filter((name) => Object.hasOwn(SHORT_FESTIVALS, name));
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

const shortSub = remembered((lunar) => {
  const day = LUNAR_DAY_NAMES.indexOf(lunar.getDayInChinese()) + 1;
  const term = lunar.getJieQi();
  const name = term ? SHORT_TERMS[term] : SHORT_FESTIVALS[festivalsOf(lunar)[0]];
  return name ?? (day ? `L${day}` : '');
});

/** Whether days are labelled in Chinese. */
export const isZhCalLang = (language?: string): boolean =>
  !language || language === 'system' || language.startsWith('zh');

type Translate = (text: string) => string;

export const lunarLabel = (date: string, language: string, t: Translate): string =>
  isZhCalLang(language) ? t(lunarSub(date)) : shortSub(date);

/** The name of a solar term or a festival that the server sent; empty where the language has none for it. */
export function lunarTermLabel(name: string, language: string, t: Translate): string {
  if (!name || isZhCalLang(language)) return name && t(name);
  return entryIn(SHORT_TERMS, name) ?? entryIn(SHORT_FESTIVALS, name) ?? '';
}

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
