import { dayNumber, dayNumberOf } from './calendarDays';

/**
 * Each term with its month, the day on which birth charts have it begin in every year alike, where it really began in
 * 2000, in days of the month, and what it asks of people.
 */
const TERMS = [
  ['小寒', 1, 6, 5.395, '寒邪最盛，护阳气'],
  ['大寒', 1, 20, 20.122, '岁末严寒，养精蓄锐'],
  ['立春', 2, 4, 3.88, '春气始至，风木当令'],
  ['雨水', 2, 19, 18.732, '湿气渐生，宜护脾胃'],
  ['惊蛰', 3, 6, 5.638, '阳气升发，肝木条达'],
  ['春分', 3, 21, 20.648, '昼夜均分，阴阳相半'],
  ['清明', 4, 5, 4.816, '清气上升，宜疏肝'],
  ['谷雨', 4, 20, 20.1, '雨生百谷，湿重困脾'],
  ['立夏', 5, 6, 5.522, '夏气始通，心火渐旺'],
  ['小满', 5, 21, 21.068, '湿热并至，宜清宜利'],
  ['芒种', 6, 6, 5.679, '暑湿相蒸，勿贪凉'],
  ['夏至', 6, 21, 21.374, '阳极阴生，宜静养心'],
  ['小暑', 7, 7, 7.132, '暑热伤津，宜酸甘'],
  ['大暑', 7, 23, 22.837, '湿热最盛，护脾阳'],
  ['立秋', 8, 8, 7.516, '燥气初起，宜润肺'],
  ['处暑', 8, 23, 23.132, '暑气渐退，燥邪当令'],
  ['白露', 9, 8, 7.648, '昼夜温差大，护肩颈'],
  ['秋分', 9, 23, 23.048, '燥金用事，养阴为先'],
  ['寒露', 10, 8, 8.322, '寒从足起，勿露脚踝'],
  ['霜降', 10, 23, 23.458, '寒气渐重，宜温补'],
  ['立冬', 11, 7, 7.458, '冬气闭藏，宜早卧晚起'],
  ['小雪', 11, 22, 22.364, '寒湿交加，护腰腹'],
  ['大雪', 12, 7, 7.184, '阳气潜藏，宜温肾'],
  ['冬至', 12, 22, 21.942, '阴极阳生，一阳来复'],
] as const;

export type SolarTermName = (typeof TERMS)[number][0];

export interface SolarTermNow {
  name: SolarTermName;
  kind: '节' | '气';
  nextName: SolarTermName;
  /** Whole days until the next term begins, rounded up. */
  daysToNext: number;
}

/** The term by which birth charts go, by its place in the calendar year, 小寒 first; −1 while last year's 冬至 lasts. */
export function termIndexOf(date: Date): number {
  const [month, day] = [date.getMonth() + 1, date.getDate()];
  return TERMS.findLastIndex(([, m, d]) => month > m || (month === m && day >= d));
}

/** The term that a birth chart names: it changes with the chart's month. */
export const birthTermOf = (date: Date): SolarTermName => TERMS.at(termIndexOf(date))![0];

/** The sun's year is longer than 365 days by so much. */
const REST_OF_YEAR = 0.2421;
/** The days of this century on which the reckoning is one off. */
const ODD_DAYS = new Map([
  ['小满 2070', -1],
  ['小暑 2078', -1],
  ['冬至 2021', -1],
  ['雨水 2026', -1],
  ['大寒 2082', 1],
]);

/** The day of its month on which a term begins in a year of this century. */
function firstDayOf([name, month, , began]: (typeof TERMS)[number], year: number): number {
  const years = year - 2000;
  const leapDays = Math.floor((month < 3 ? years - 1 : years) / 4);
  return Math.floor(years * REST_OF_YEAR + began) - leapDays + (ODD_DAYS.get(`${name} ${year}`) ?? 0);
}

export function currentTerm(date: Date = new Date()): SolarTermNow {
  const [year, now] = [date.getFullYear(), date.getMonth() + 1];
  const index = TERMS.findLastIndex(
    (term) => now > term[1] || (now === term[1] && date.getDate() >= firstDayOf(term, year)),
  );
  const next = TERMS[(index + 1) % TERMS.length];
  const [nextName, month] = next;
  const nextYear = year + (index === TERMS.length - 1 ? 1 : 0);
  return {
    name: TERMS.at(index)![0],
    kind: index % 2 === 0 ? '节' : '气',
    nextName,
    daysToNext: dayNumber(nextYear, month, firstDayOf(next, nextYear)) - dayNumberOf(date),
  };
}

/** What stands where the weather would, while none is known. */
export const seasonalSkyText = (term: string): string =>
  TERMS.find(([name]) => name === term)?.[4] ?? '四时有序，顺时而养';
