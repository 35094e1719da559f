import { zh } from '@/i18n/zh';

/** Where somebody lives, in their own words. */
export type DwellingRecord = {
  houseType: string;
  orientation: string;
  floorLight: string;
  environment: string;
  description: string;
};

export const NO_DWELLING: DwellingRecord = {
  houseType: '',
  orientation: '',
  floorLight: '',
  environment: '',
  description: '',
};

/** The words are kept as they are. */
export const HOUSE_TYPE_OPTIONS = [
  '高层住宅',
  '多层住宅',
  '洋房',
  '别墅',
  '平房',
  '农家院落',
  '商住公寓',
  '宿舍/其他',
];
export const ORIENTATION_OPTIONS = [
  '坐北朝南',
  '坐南朝北',
  '坐东朝西',
  '坐西朝东',
  '东南向',
  '西南向',
  '东北向',
  '西北向',
];

const SHORTEST = 10;

/** Why it cannot be kept yet. */
export function wrongDwelling(record: DwellingRecord): string | undefined {
  if (Object.values(record).some((text) => !text)) {
    return zh('请完整填写住宅类型、朝向、楼层采光、周边环境与居住描述');
  }
  return record.description.length < SHORTEST
    ? zh('居住描述过于简略，请准确描述居住场所（不少于 10 字）')
    : undefined;
}
