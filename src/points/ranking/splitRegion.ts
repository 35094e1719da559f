export type RegionParts = { province: string; city: string; district: string };

const MUNICIPALITY = /(北京|上海|天津|重庆)市?$/;

/**
 * The levels of a stored place such as "广东省 深圳市 南山区"; undefined for none. A place of the user's own naming
 * has its position in the text, which says where they live to the metre and belongs on no list.
 */
export function splitRegion(text: string | null | undefined): RegionParts | undefined {
  const [province, ...rest] = (text ?? '').split(/\s+/).filter(Boolean);
  if (!province || text?.includes('°')) return undefined;
  const [city = '', district = ''] = MUNICIPALITY.test(province) ? [province, rest[0]] : rest;
  return { province, city, district };
}
