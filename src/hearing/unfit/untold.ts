import { FOOD_GROUPS, STRAINS, type FoodGroup, type Strain } from './foodGroups';
import { withDishes } from './namesIn';

type Precaution = { foods: readonly FoodGroup[]; strains: readonly Strain[] };

/**
 * What somebody has to be asked before everything can be advised to them. Not told is not "no": whoever keeps one of
 * these to themselves is offered only what does no harm whatever the answer would have been.
 */
const PRECAUTIONS = {
  怀孕或哺乳: {
    foods: [
      '酒',
      '生冷',
      '没熟的',
      '内脏',
      '活血的药食',
      '药材',
      '滑利寒凉',
      '浓茶和咖啡',
      '回奶',
      '含激素的补品',
    ],
    strains: [
      '按穴',
      '趴着',
      '站式功法',
      '用力',
      '下蹲',
      '弯腰低头',
      '单脚和踮脚',
      '憋气',
      '热水和热敷',
      '泡热水',
      '减重',
      '高处',
      '浓烈的香气',
    ],
  },
  过敏和忌口: {
    foods: ['花生', '坚果', '芝麻', '海鲜', '蛋', '奶制品', '麦类面食', '大豆', '猪肉', '酒'],
    strains: [],
  },
  病和用药: {
    foods: [
      '药材',
      '活血的药食',
      '人参鹿茸',
      '甘草',
      '酒',
      '柚子',
      '甜食',
      '高钾的菜果',
      '低钠盐',
      '大量喝水',
      '腌制品',
      '内脏',
      '浓肉汤',
      '没熟的',
      '浓茶和咖啡',
    ],
    strains: [
      '按穴',
      '站式功法',
      '用力',
      '下蹲',
      '弯腰低头',
      '转头仰头',
      '单脚和踮脚',
      '憋气',
      '热水和热敷',
      '泡热水',
      '空腹运动和断食',
      '减重',
      '水里',
      '高处',
      '浓烈的香气',
    ],
  },
} as const satisfies Record<string, Precaution>;

export type Matter = keyof typeof PRECAUTIONS;

export const MATTERS = Object.keys(PRECAUTIONS) as readonly Matter[];

export const precautionsFor = (untold: readonly Matter[]) => ({
  foods: untold.flatMap((matter) =>
    PRECAUTIONS[matter].foods.flatMap((food) => withDishes(FOOD_GROUPS[food])),
  ),
  strains: untold.flatMap((matter) => PRECAUTIONS[matter].strains.flatMap((strain) => STRAINS[strain])),
});
