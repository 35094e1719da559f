import type { DietRecord } from '@/analyses/forms/dietRecord';
import type { DwellingRecord } from '@/analyses/forms/dwellingRecord';
import { toldBy } from '../archive/told';
import type { Sample } from '../household/household';

const DWELLING: DwellingRecord = {
  houseType: '高层住宅',
  orientation: '坐北朝南',
  floorLight: '14 层/共 26 层 · 客厅上午到傍晚都有太阳',
  environment: '小区临河，楼下是步道，离主干道约 300 米',
  description: '三室两厅，南北通透；梅雨时节北面书房偏潮，开着除湿机。夜里安静，偶尔听见船声。',
};

const DIET: DietRecord = {
  staples: '米饭为主',
  taste: ['清淡', '喜鲜', '偏甜'],
  hometown: '杭州人，从小吃鱼虾和时令青菜长大',
  avoid: '空腹不喝咖啡，少吃生冷',
  description: '早餐在家吃粥，午餐多在公司，晚上七点前吃完。',
};

/** Where she lives, and what is on her table. */
const fill: Sample = ({ records, userId }) => {
  const own = records.of(userId);
  toldBy(own, 'dwelling').write({ source: 'user', ...DWELLING });
  toldBy(own, 'diet').write({ source: 'user', ...DIET });
};

export default fill;
