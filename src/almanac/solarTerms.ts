import { dayNumber, dayNumberOf } from './calendarDays';

/** Each term with the month and day on which it begins, in every year alike, and what it asks of people. */
const TERMS = [
  ['小寒', 1, 6, '寒邪最盛，护阳气'],
  ['大寒', 1, 20, '岁末严寒，养精蓄锐'],
  ['立春', 2, 4, '春气始至，风木当令'],
  ['雨水', 2, 19, '湿气渐生，宜护脾胃'],
  ['惊蛰', 3, 6, '阳气升发，肝木条达'],
  ['春分', 3, 21, '昼夜均分，阴阳相半'],
  ['清明', 4, 5, '清气上升，宜疏肝'],
  ['谷雨', 4, 20, '雨生百谷，湿重困脾'],
  ['立夏', 5, 6, '夏气始通，心火渐旺'],
  ['小满', 5, 21, '湿热并至，宜清宜利'],
  ['芒种', 6, 6, '暑湿相蒸，勿贪凉'],
  ['夏至', 6, 21, '阳极阴生，宜静养心'],
  ['小暑', 7, 7, '暑热伤津，宜酸甘'],
  ['大暑', 7, 23, '湿热最盛，护脾阳'],
  ['立秋', 8, 8, '燥气初起，宜润肺'],
  ['处暑', 8, 23, '暑气渐退，燥邪当令'],
  ['白露', 9, 8, '昼夜温差大，护肩颈'],
  ['秋分', 9, 23, '燥金用事，养阴为先'],
  ['寒露', 10, 8, '寒从足起，勿露脚踝'],
  ['霜降', 10, 23, '寒气渐重，宜温补'],
  ['立冬', 11, 7, '冬气闭藏，宜早卧晚起'],
  ['小雪', 11, 22, '寒湿交加，护腰腹'],
  ['大雪', 12, 7, '阳气潜藏，宜温肾'],
  ['冬至', 12, 22, '阴极阳生，一阳来复'],
] as const;

export type SolarTermName = (typeof TERMS)[number][0];

export interface SolarTermNow {
  name: SolarTermName;
  kind: '节' | '气';
  nextName: SolarTermName;
  /** Whole days until the next term begins, rounded up. */
  daysToNext: number;
}

/** The term of a local date by its place in the calendar year, 小寒 first; −1 while last year's 冬至 lasts. */
export function termIndexOf(date: Date): number {
  const [month, day] = [date.getMonth() + 1, date.getDate()];
  return TERMS.findLastIndex(([, m, d]) => month > m || (month === m && day >= d));
}

export function currentTerm(date: Date = new Date()): SolarTermNow {
  const index = termIndexOf(date);
  const [nextName, month, day] = TERMS[(index + 1) % TERMS.length];
  const nextYear = date.getFullYear() + (index === TERMS.length - 1 ? 1 : 0);
  return {
    name: TERMS.at(index)![0],
    kind: index % 2 === 0 ? '节' : '气',
    nextName,
    daysToNext: dayNumber(nextYear, month, day) - dayNumberOf(date),
  };
}

/** What stands where the weather would, while none is known. */
export const seasonalSkyText = (term: string): string =>
  TERMS.find(([name]) => name === term)?.[3] ?? '四时有序，顺时而养';
