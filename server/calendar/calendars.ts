import { Lunar } from 'lunar-typescript';
import { buildWuyunModel, QI_NAMES, ZHU_QI } from '@/almanac/movementsAndQi';
import { yearGanzhi } from '@/almanac/pillars';
import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { isZhLang } from '@/i18n/languageGroups';
import { COMMON_FIGURES, SUPPORTED_LANGUAGES } from '@/i18n/languages';
import { pillarsIn } from '@/i18n/pillarWords';
import { tpl } from '@/i18n/tpl';
import { translate } from '@/i18n/translate';

type Parts = { year: string; date: string; extra: string; festival: string };

/** The same day as four calendars write it. */
export function calendarsOf(day: Date) {
  const lunar = Lunar.fromDate(day);
  const solar = lunar.getSolar();
  const festival = festivalOf(lunar);
  const { movement, step, ruler } = movementsOf(lunar);
  return {
    lunar: calendar({
      year: `${lunar.getYearInGanZhi()}年`,
      date: `${lunar.getMonthInChinese()}月${lunar.getDayInChinese()}`,
      extra: '',
      festival,
    }),
    gregorian: calendar({
      year: `${solar.getYear()}年`,
      date: `${solar.getMonth()}月${solar.getDay()}日`,
      extra: `星期${solar.getWeekInChinese()}`,
      festival,
    }),
    ganzhi: calendar({
      year: `${lunar.getYearInGanZhiExact()}年`,
      date: `${lunar.getMonthInGanZhiExact()}月 ${lunar.getDayInGanZhi()}日`,
      extra: '',
      festival,
    }),
    wuyun: calendar({ year: movement, date: step, extra: ruler, festival }),
  };
}

/** The same in the reader's own language. */
export async function calendarsIn(lang: string, day: Date): Promise<ReturnType<typeof calendarsOf>> {
  const calendars = calendarsOf(day);
  if (isZhLang(lang) || !SUPPORTED_LANGUAGES.some(({ tag }) => tag === lang)) return calendars;
  await loadLanguage(lang);
  const inWords = (text: string) => translate(text, lang);
  const festival = inWords(calendars.lunar.parts.festival);
  const written = (parts: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat(lang, { ...COMMON_FIGURES, ...parts }).format(day);
  const date = written({ month: 'short', day: 'numeric' });
  const lunarDay = tpl(inWords, '农历第{n}日（短）', { n: Lunar.fromDate(day).getDay() });
  const { ganzhi, wuyun } = calendars;
  return {
    ganzhi: calendar({
      ...ganzhi.parts,
      year: pillarsIn(inWords, ganzhi.parts.year),
      date: pillarsIn(inWords, ganzhi.parts.date),
      festival,
    }),
    wuyun: calendar({
      // Other languages name the year's movement as such: 水运太过 for 岁水太过.
      year: inWords(wuyun.parts.year.replace(/^岁(.)/, '$1运')),
      date: inWords(wuyun.parts.date),
      extra: inWords(wuyun.parts.extra),
      festival,
    }),
    lunar: calendar({ year: '', date: `${date} ${lunarDay}`, extra: '', festival }),
    gregorian: calendar({ year: '', date, extra: written({ weekday: 'short' }), festival }),
  };
}

function calendar(parts: Parts) {
  const { year, date, extra, festival } = parts;
  return { text: [year, date, extra, festival].filter(Boolean).join(' '), parts };
}

/** The calendar's own names, where people say it shorter. */
const SHORT_NAMES: Record<string, string> = { 七夕节: '七夕', 元旦节: '元旦' };

function festivalOf(lunar: Lunar): string {
  const [name = ''] = [...lunar.getFestivals(), lunar.getJieQi(), ...lunar.getSolar().getFestivals()].filter(
    Boolean,
  );
  return SHORT_NAMES[name] ?? name;
}

/** The first solar terms of the six steps of qi, and those in their middle. */
const STEP_TERMS = [
  ['大寒', '雨水'],
  ['春分', '谷雨'],
  ['小满', '夏至'],
  ['大暑', '处暑'],
  ['秋分', '霜降'],
  ['小雪', '冬至'],
];

function movementsOf(lunar: Lunar) {
  const term = lunar.getPrevQi(true).getName();
  const step = STEP_TERMS.findIndex((terms) => terms.includes(term));
  const solar = lunar.getSolar();
  // The year of the movements begins with 大寒 in January.
  const year = solar.getYear() - (solar.getMonth() === 1 && step === 5 ? 1 : 0);
  const { suiYunElement, isYang } = buildWuyunModel(yearGanzhi(year));
  return {
    movement: `岁${suiYunElement}${isYang ? '太过' : '不及'}`,
    step: QI_NAMES[step],
    ruler: ZHU_QI[step],
  };
}
