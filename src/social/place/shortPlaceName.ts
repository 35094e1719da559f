const SEPARATORS = /[\s·、，,／/|]+/;
const UNITS = [
  '自治区',
  '特别行政区',
  '自治州',
  '自治县',
  '地区',
  '盟',
  '省',
  '市',
  '区',
  '县',
  '州',
  '旗',
].join('|');
/** What a place lies in, such as the province before a city. */
const LEADING = new RegExp(`^[^自治区特别行政州县地盟省市旗]{1,10}(${UNITS})(?=.)`);
const MOST_LEADING = 4;
const TOWN_ENDINGS = [
  '街道办事处',
  '办事处',
  '街道',
  '镇',
  '乡',
  '苏木',
  '开发区',
  '工业园',
  '工业园区',
  '园区',
  '管理区',
  '新区',
  '地区',
];

/**
 * A place as people nearby call it, in two characters at most. Posts are found by the names that they were tagged
 * with: another rule would lose them.
 */
export function shortPlaceName(rawName?: string | null): string {
  const last = rawName?.trim().split(SEPARATORS).filter(Boolean).at(-1) ?? '';
  let name = last;
  for (let cut = 0; cut < MOST_LEADING; cut++) name = name.replace(LEADING, '');
  name = withoutTownEndings(name).replace(/[省市区县州旗]$/, '');
  return (name || last).slice(0, 2);
}

function withoutTownEndings(name: string): string {
  const shorter = TOWN_ENDINGS.reduce(
    (rest, ending) =>
      rest.length > ending.length && rest.endsWith(ending) ? rest.slice(0, -ending.length) : rest,
    name,
  );
  return shorter === name ? name : withoutTownEndings(shorter);
}

export const isValidShortPlace = (name: string): boolean => name.trim() !== '';
