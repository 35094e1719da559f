/** The twelve double-hours, from 子 at 23:00 on. */
const SHICHEN = [
  { branch: '子', meridian: '胆经', hint: '宜入睡，养少阳之气' },
  { branch: '丑', meridian: '肝经', hint: '深睡排毒，忌熬夜' },
  { branch: '寅', meridian: '肺经', hint: '肺朝百脉，宜深息' },
  { branch: '卯', meridian: '大肠经', hint: '排便排浊，饮温水' },
  { branch: '辰', meridian: '胃经', hint: '胃气最旺，宜进早餐' },
  { branch: '巳', meridian: '脾经', hint: '脾运化，宜动不宜卧' },
  { branch: '午', meridian: '心经', hint: '小憩养心，忌过劳' },
  { branch: '未', meridian: '小肠经', hint: '分清泌浊，宜缓饮' },
  { branch: '申', meridian: '膀胱经', hint: '多饮水，助排浊' },
  { branch: '酉', meridian: '肾经', hint: '肾藏精，宜静养' },
  { branch: '戌', meridian: '心包经', hint: '心包护心，宜放松' },
  { branch: '亥', meridian: '三焦经', hint: '三焦通调，准备入睡' },
];

export interface ShichenNow {
  branch: string;
  meridian: string;
  hint: string;
  /** Such as "23:00–01:00". */
  range: string;
}

/** The place of a moment's double-hour among the twelve. */
export const shichenIndexOf = (date: Date) => Math.floor(((date.getHours() + 1) % 24) / 2);

export function shichen(date: Date = new Date()): ShichenNow {
  const index = shichenIndexOf(date);
  const clock = (hour: number) => `${String(hour % 24).padStart(2, '0')}:00`;
  return { ...SHICHEN[index], range: `${clock(2 * index + 23)}–${clock(2 * index + 1)}` };
}
