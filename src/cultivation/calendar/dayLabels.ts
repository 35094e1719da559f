import { Solar, type Lunar } from 'lunar-typescript';

import { entryIn } from '@/almanac/entryIn';
import { LUNAR_DAY_NAMES } from '@/almanac/lunarDates';

/** How those who read no Chinese are told a solar term. */
const SOLAR_TERM_PINYIN: Readonly<Record<string, string>> = {
  立春: 'Lichun',
  雨水: 'Yushui',
  惊蛰: 'Jingzhe',
  春分: 'Chunfen',
  清明: 'Qingming',
  谷雨: 'Guyu',
  立夏: 'Lixia',
  小满: 'Xiaoman',
  芒种: 'Mangzhong',
  夏至: 'Xiazhi',
  小暑: 'Xiaoshu',
  大暑: 'Dashu',
  立秋: 'Liqiu',
  处暑: 'Chushu',
  白露: 'Bailu',
  秋分: 'Qiufen',
  寒露: 'Hanlu',
  霜降: 'Shuangjiang',
  立冬: 'Lidong',
  小雪: 'Xiaoxue',
  大雪: 'Daxue',
  冬至: 'Dongzhi',
  小寒: 'Xiaohan',
  大寒: 'Dahan',
};

/** The festivals that a calendar of practice names. */
const FESTIVAL_PINYIN: Readonly<Record<string, string>> = {
  寒衣节: 'Hanyi Jie',
  春节: 'Chunjie',
  元宵节: 'Yuanxiao Jie',
  端午节: 'Duanwu Jie',
  七夕: 'Qixi',
  中元节: 'Zhongyuan Jie',
  中秋节: 'Zhongqiu Jie',
  重阳节: 'Chongyang Jie',
  除夕: 'Chuxi',
  腊八节: 'Laba Jie',
  祭灶节: 'Jizao Jie',
  元旦: 'Yuandan',
  劳动节: 'Laodong Jie',
  国庆节: 'Guoqing Jie',
  建军节: 'Jianjun Jie',
  建党节: 'Jiandang Jie',
  植树节: 'Zhishu Jie',
  教师节: 'Jiaoshi Jie',
  儿童节: 'Ertong Jie',
  妇女节: 'Funv Jie',
  母亲节: 'Muqin Jie',
  父亲节: 'Fuqin Jie',
  圣诞节: 'Shengdan Jie',
  感恩节: "Gan'en Jie",
  中国人民警察节: 'Jingcha Jie',
  警察节: 'Jingcha Jie',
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
    .filter((name) => Object.hasOwn(FESTIVAL_PINYIN, name));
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

const pinyinSub = remembered((lunar) => {
  const day = LUNAR_DAY_NAMES.indexOf(lunar.getDayInChinese()) + 1;
  const term = lunar.getJieQi();
  const name = term ? SOLAR_TERM_PINYIN[term] : FESTIVAL_PINYIN[festivalsOf(lunar)[0]];
  return name ?? (day ? `L${day}` : '');
});

/** Whether days are labelled in Chinese. */
export const isZhCalLang = (language?: string): boolean =>
  !language || language === 'system' || language.startsWith('zh');

type Translate = (text: string) => string;

export const lunarLabel = (date: string, language: string, t: Translate): string =>
  isZhCalLang(language) ? t(lunarSub(date)) : pinyinSub(date);

/** The name of a solar term or a festival that the server sent; empty where the language has none for it. */
export function lunarTermLabel(name: string, language: string, t: Translate): string {
  if (!name || isZhCalLang(language)) return name && t(name);
  return entryIn(SOLAR_TERM_PINYIN, name) ?? entryIn(FESTIVAL_PINYIN, name) ?? '';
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
