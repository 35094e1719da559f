import { BREATHING } from './matters/breathing';
import { LIMBS } from './matters/limbs';
import { LASTING } from './matters/longIllness';
import { MOUTH_AND_EYES } from './matters/mouthAndEyes';
import { ON_THE_SKIN } from './matters/skin';
import { SLEEPING } from './matters/sleep';
import { STATES } from './matters/states';
import { STOMACH } from './matters/stomach';
import { OF_WOMEN } from './matters/women';
import type { Minding } from './minding';

/** For whatever else is drunk, where nothing is written. */
export const DRINK = '可以喝，平常的量就好，别太烫、别太甜';

/** Where the row itself says nothing else. */
export const MINDED_BY_ALL: Readonly<Record<string, string>> = {
  酒: '最好别喝；正不舒服、吃着药的时候一口也别喝，它会和药相冲，人也好得慢',
  微酒: '先别喝，里面还有一点酒精；好了、停了药再说',
  槟榔: '别嚼，它会伤嘴里的黏膜，容易长癌，好了也别再嚼',
  生: '先别吃，生的容易带菌和虫，人不舒服时更扛不住；煮透了再吃',
  烟: '先别抽，烟让病好得慢，也伤肚子里和身边的孩子；想抽就喝口水、走两步，三五分钟就过去',
  熬夜: '先别，缺觉会让它好得更慢；非熬不可，第二天中午补二十分钟',
  功能: '先别喝，里面咖啡因和糖都多，人不舒服时心更慌、睡得更差',
  母乳: '照常喝，别停、别冲稀；一顿喝得少，就多喂几顿',
  喂奶: '可以，感冒、发烧、拉肚子都照常喂，洗手、戴口罩；长年吃着药、在化疗，或有结核、艾滋病，先问医生',
  献血: '先问血站，把有什么病、在吃什么药都告诉他们；正不舒服，就等好了再去',
  午睡: '可以，想睡就睡，身体在睡着的时候修得最快',
  疗: '可以，能让人松一松，治不了根；皮肤破了、手脚发麻、发烧、怀孕、吃着抗凝药就别做',
  甜饮: '可以喝一小杯，别当水喝，里面糖太多；渴了喝白水',
  浓汤: '可以喝一小碗，撇掉浮油；肉也要吃，蛋白都在肉里',
  酸奶: '可以喝，一天一杯，选不太甜的；怕凉就放到常温',
  奶: '可以喝，一天一杯，温的；喝了肚子响，换成酸奶或无乳糖的',
  豆浆: '可以喝，一天一杯，煮开了再喝，不加糖',
  夜宵: '可以吃一小份热的、清淡的，离睡觉一小时以上；天天吃就停一停',
  外食: '可以吃，热透了再吃；闻着不对、放过两天、没进冰箱过夜的就扔，煮也没用',
  补: '先别自己吃，合不合适要看人；请中医看过，带上正在吃的药再定',
};

/** For a child, whatever troubles it. */
export const MINDED_OF_CHILDREN: Readonly<Record<string, string>> = {
  蜂蜜: '满一岁才能吃，不到一岁一口也别给，怕肉毒中毒；大孩子睡前一小勺就够',
  粒: '先别给整粒的，五岁以下会呛进气管；磨碎、抹成酱可以，第一次只给一点点',
  白水: '满半岁才单喝水，半岁以前只喝奶；发烧、拉肚子要补多少，听儿科医生的',
  '果冻 糖果 年糕 汤圆': '先别给，五岁以下会整块卡住气管',
  '咖啡因 酒 功能 槟榔': '别给孩子，心会慌、睡不好，也伤身体',
};

const COWS_MILK = '牛奶 鲜奶 纯牛奶 羊奶 热牛奶 脱脂牛奶 舒化奶';
/** For whom less than a year is told, before all else. */
export const UNDER_ONE: Readonly<Record<string, string>> = {
  [COWS_MILK]: '满一岁再喝；一岁前喝母乳或配方奶，一顿也别断',
};
/** Where no age is told. */
export const AT_ANY_AGE: Readonly<Record<string, string>> = {
  [COWS_MILK]: '满一岁可以喝，一天四五百毫升；不到一岁喝母乳或配方奶',
};

/** The same for a child that is known to be this many months old, or older. */
export const OLD_ENOUGH: readonly { from: number; minds: Readonly<Record<string, string>> }[] = [
  {
    from: 60,
    minds: {
      粒: '可以吃，一次一小把，坐着慢慢嚼，别边跑边吃',
      '果冻 糖果 年糕 汤圆': '一次一小口，坐着嚼完再玩，别整个吸进去',
    },
  },
  { from: 12, minds: { 蜂蜜: '可以喝，睡前一小勺就够，喝完漱漱口' } },
  { from: 7, minds: { 白水: '可以喝，一次几口，多喝几次；奶和饭照旧' } },
];

/** The narrower one stands before the wider one: "肠胃炎" is no "胃炎". */
export const MATTERS: Readonly<Record<string, Minding>> = {
  ...BREATHING,
  ...STOMACH,
  ...LASTING,
  ...SLEEPING,
  ...LIMBS,
  ...ON_THE_SKIN,
  ...MOUTH_AND_EYES,
  ...OF_WOMEN,
  ...STATES,
};
