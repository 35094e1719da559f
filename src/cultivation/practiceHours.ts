import { zh } from '@/i18n/zh';

import { parseStartHour } from './taskTime';
import { DOUBLE_HOURS, doubleHourIndex, type DoubleHour } from '@/almanac/doubleHours';

/** What the calendar says of the organ whose time it is. */
const MERIDIAN_DESC: Record<DoubleHour['meridian'], string> = zh({
  胆经: '胆主决断，十一脏皆取决于胆，晨起宜条达气机',
  肝经: '肝主疏泄，性喜条达，宜柔养血、忌郁怒',
  肺经: '肺主气司呼吸，朝百脉，宜宣发肃降',
  大肠经: '大肠主传化糟粕，晨起宜从容排便',
  胃经: '胃主受纳腐熟，辰时经气注于胃，宜按时早餐',
  脾经: '脾主运化，为气血生化之源，宜忌生冷油腻',
  心经: '心主血脉藏神，午时宜小憩养神',
  小肠经: '小肠主受盛化物，分清泌浊，宜清淡午餐',
  膀胱经: '膀胱主贮尿排尿，申时宜饮水助排浊',
  肾经: '肾主藏精，酉时宜敛养不宜过劳',
  心包经: '心包代心受邪，戌时宜静养安神',
  三焦经: '三焦主气化通调水道，亥时宜洗漱安眠',
});

/** The double-hours as tasks carry them. */
export const PRACTICE_HOURS = DOUBLE_HOURS.map(({ name, meridian, start }) => ({
  name,
  meridian,
  range: `(${start}:00-${(start + 2) % 24}:00)`,
  about: MERIDIAN_DESC[meridian],
}));

export const practiceHourOf = (hour: number) => PRACTICE_HOURS[doubleHourIndex(hour)];

/** The double-hour that a practice time names; "随时" and "每周 1 次" name none. */
export function practiceHourIn(practiceTime: string | undefined) {
  const hour = parseStartHour(practiceTime);
  return hour === undefined ? undefined : practiceHourOf(hour);
}
