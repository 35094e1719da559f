/** What may speak against a food. */
export type FoodNature = '温热' | '寒凉' | '甜';

const words = (text: string): readonly string[] => text.split(' ');

/** The longer of two names that hold each other comes first. */
export const FOODS: Readonly<Record<FoodNature, readonly string[]>> = {
  温热: words('羊肉 韭菜 洋葱 芥菜 生姜 姜片 桂圆 核桃 杜仲 黄芪 党参 人参 肉苁蓉 益智仁 肉桂'),
  寒凉: words('雪梨 荸荠 冬瓜 丝瓜 苦瓜 西瓜 柚子'),
  甜: words('冰糖 蜂蜜 大枣 红枣 桂圆'),
};

/** A dish stays what it is without them. */
export const ADDITIONS = words('冰糖 蜂蜜 大枣 桂圆 生姜');
