import type { ElementRegimen } from './regimens/elementRegimen';

/** A dish stays what it is without them. */
export const ADDITIONS: readonly string[] = ['冰糖', '蜂蜜', '大枣', '桂圆', '生姜'];

/** For those who cannot eat any of the others: the first that is fit. */
export const PLAIN_DISHES: readonly ElementRegimen['dish'][] = [
  {
    name: '清蒸山药',
    ingredients: '山药 200g',
    steps: ['山药洗净切段，水开后蒸 20 分钟。', '放温后去皮，抵掉一部分主食。'],
  },
  {
    name: '白灼生菜',
    ingredients: '生菜 250g、盐少许',
    steps: ['水开后放生菜，烫 1 分钟捞出。', '撒一点盐，趁热吃。'],
  },
];
