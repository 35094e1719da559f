import { fullHour } from './clock';

/** The twelve double-hours, each with the hour that begins it and the meridian whose time it is. */
export const DOUBLE_HOURS = [
  { name: '子时', branch: '子', start: 23, meridian: '胆经', hint: '宜入睡，养少阳之气' },
  { name: '丑时', branch: '丑', start: 1, meridian: '肝经', hint: '深睡排毒，忌熬夜' },
  { name: '寅时', branch: '寅', start: 3, meridian: '肺经', hint: '肺朝百脉，宜深息' },
  { name: '卯时', branch: '卯', start: 5, meridian: '大肠经', hint: '排便排浊，饮温水' },
  { name: '辰时', branch: '辰', start: 7, meridian: '胃经', hint: '胃气最旺，宜进早餐' },
  { name: '巳时', branch: '巳', start: 9, meridian: '脾经', hint: '脾运化，宜动不宜卧' },
  { name: '午时', branch: '午', start: 11, meridian: '心经', hint: '小憩养心，忌过劳' },
  { name: '未时', branch: '未', start: 13, meridian: '小肠经', hint: '分清泌浊，宜缓饮' },
  { name: '申时', branch: '申', start: 15, meridian: '膀胱经', hint: '多饮水，助排浊' },
  { name: '酉时', branch: '酉', start: 17, meridian: '肾经', hint: '肾藏精，宜静养' },
  { name: '戌时', branch: '戌', start: 19, meridian: '心包经', hint: '心包护心，宜放松' },
  { name: '亥时', branch: '亥', start: 21, meridian: '三焦经', hint: '三焦通调，准备入睡' },
] as const;

export type DoubleHour = (typeof DOUBLE_HOURS)[number];

/** The place of the double-hour that an hour from 0 to 23 lies in. */
export const doubleHourIndex = (hour: number) => Math.floor(((hour + 1) % 24) / 2);

export const doubleHourOf = (hour: number): DoubleHour => DOUBLE_HOURS[doubleHourIndex(hour)];

export interface ShichenNow {
  branch: string;
  meridian: string;
  hint: string;
  /** Such as "23:00–01:00". */
  range: string;
}

export function shichen(date: Date = new Date()): ShichenNow {
  const { branch, meridian, hint, start } = doubleHourOf(date.getHours());
  return { branch, meridian, hint, range: `${fullHour(start)}–${fullHour(start + 2)}` };
}
