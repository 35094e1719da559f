/** The nine constitutions. Their order breaks every tie. */
export const NINE_TYPES = [
  '平和质',
  '气虚质',
  '阳虚质',
  '阴虚质',
  '痰湿质',
  '湿热质',
  '血瘀质',
  '气郁质',
  '特禀质',
] as const;

export type NineType = (typeof NINE_TYPES)[number];
