/** The twelve double-hours, from 23:00 on, each with the meridian whose time it is. */
export const DOUBLE_HOURS = [
  {
    name: '子时',
    meridian: '胆经',
    range: '(23:00-1:00)',
    about: '胆主决断，十一脏皆取决于胆，晨起宜条达气机',
  },
  {
    name: '丑时',
    meridian: '肝经',
    range: '(1:00-3:00)',
    about: '肝主疏泄，性喜条达，宜柔养血、忌郁怒',
  },
  {
    name: '寅时',
    meridian: '肺经',
    range: '(3:00-5:00)',
    about: '肺主气司呼吸，朝百脉，宜宣发肃降',
  },
  {
    name: '卯时',
    meridian: '大肠经',
    range: '(5:00-7:00)',
    about: '大肠主传化糟粕，晨起祛湿排毒黄金时',
  },
  {
    name: '辰时',
    meridian: '胃经',
    range: '(7:00-9:00)',
    about: '胃主受纳腐熟，辰时阳气最盛，宜按时早餐',
  },
  {
    name: '巳时',
    meridian: '脾经',
    range: '(9:00-11:00)',
    about: '脾主运化，为气血生化之源，宜忌生冷油腻',
  },
  {
    name: '午时',
    meridian: '心经',
    range: '(11:00-13:00)',
    about: '心主血脉藏神，午时宜小憩养神',
  },
  {
    name: '未时',
    meridian: '小肠经',
    range: '(13:00-15:00)',
    about: '小肠主受盛化物，分清泌浊，宜清淡午餐',
  },
  {
    name: '申时',
    meridian: '膀胱经',
    range: '(15:00-17:00)',
    about: '膀胱主贮尿排尿，申时宜饮水助排浊',
  },
  {
    name: '酉时',
    meridian: '肾经',
    range: '(17:00-19:00)',
    about: '肾主藏精，酉时宜敛养不宜过劳',
  },
  {
    name: '戌时',
    meridian: '心包经',
    range: '(19:00-21:00)',
    about: '心包代心受邪，戌时宜静养安神',
  },
  {
    name: '亥时',
    meridian: '三焦经',
    range: '(21:00-23:00)',
    about: '三焦主气化通调水道，亥时宜洗漱安眠',
  },
] as const;

export type DoubleHour = (typeof DOUBLE_HOURS)[number];

/** The double-hour that an hour from 0 to 23 lies in. */
export const doubleHourOf = (hour: number): DoubleHour => DOUBLE_HOURS[Math.floor(((hour + 1) % 24) / 2)];
