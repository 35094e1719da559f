import { DISHES } from './dishes';
import { FOOD_GROUPS, MEDICINE_GROUPS, OTHER_FOODS, type FoodGroup } from './foodGroups';
import { GROUNDS } from './grounds';

/** Under an allergy stands also what nobody eats. */
const NO_FOOD =
  /换季|季节|皮肤|鼻|麻醉|疫苗|花粉|螨|粉尘|灰尘|洗|化妆|香水|染发|毛发?$|猫|狗|宠物|乳胶|橡胶|金属|紫外线|日光|阳光|冷空气|蚊|蜂蜇|^(?:无|没有|不详|未知)$/;
const MEDICINE = /霉素|西林|磺胺|头孢|沙星|匹林|洛芬|酚|碘|造影|卡因|(?<!山)药/;
/** "不吃饭" and "别吃太多" name no food. */
const NO_NAME =
  /^(?:[早午晚]?[饭餐]|东西|太|得|多|下|完|了|上|到|过|撑|什么|夜宵|零食|主食|他|她|我|你|[低少控][盐脂糖油]|盐|清淡)/;

/** The groups within which people react alike; the narrower stand first. */
const ALIKE: readonly FoodGroup[] = [
  '鱼',
  '虾蟹',
  '贝类',
  '海鲜',
  '蛋',
  '奶制品',
  '麦类面食',
  '花生',
  '坚果',
  '芝麻',
  '大豆',
  '猪肉',
  '牛肉',
  '羊肉',
  '鸡肉',
  '内脏',
  '肉',
  '蜂蜜',
  '枣',
  '番茄',
  '酒',
  '辣',
  '甜食',
  '生冷',
  '油腻',
  '浓茶和咖啡',
];

/** How people call many foods at once. */
const CALLED: readonly (readonly [RegExp, FoodGroup])[] = [
  [/^荤/, '肉'],
  [/发物/, '海鲜'],
  [/刺激/, '辣'],
  [/^[冰冷凉寒]/, '生冷'],
  [/^甜/, '甜食'],
  [/^油/, '油腻'],
];

/** People name new foods all the time. */
const MOST_KEPT = 500;

type MedicineGroup = keyof typeof MEDICINE_GROUPS;

export const medicinesNamed = (names: string): MedicineGroup[] =>
  (Object.keys(MEDICINE_GROUPS) as MedicineGroup[]).filter((group) => holds(names, MEDICINE_GROUPS[group]));

/** A way to eat and an illness have rules of their own: "吃素" and "乳糖不耐受" name no food. */
const isGround = (name: string) => GROUNDS.some(({ isTold }) => isTold(name));

const partsOf = (list: string): string[] => list.split(/[、，,；;/\s的]|和|与|跟|及|或|还有|以及/);

/** "我儿子花生过敏" */
const OF_SOMEBODY =
  /^(?:我们?|你|[他她]|咱|家里?)*(?:大|小|老)?(?:儿子|女儿|闺女|孩子|小孩|宝宝|宝贝|孙子|孙女|外孙女?|老公|老婆|爱人|妻子|丈夫|媳妇|男朋友|女朋友|朋友|同学|同事|[爸妈]{1,2}|父亲|母亲|爷爷|奶奶|外公|外婆|姥姥|姥爷|公公|婆婆|[哥弟姐妹]{1,2})(?=.)/;

/** "两岁牛奶过敏", and what is left of "3个月牛奶过敏" without its number. */
const AT_AGE = /^[一二两三四五六七八九十半]{0,3}(?:个[半多]?月|周?岁半?)大?(?=.)/;

/** The things of a list, without what stands around their names. */
const namesIn = (list: string): string[] =>
  partsOf(list)
    .map((name) => name.replace(OF_SOMEBODY, '').replace(AT_AGE, ''))
    .filter((name) => !isGround(name))
    .map((name) =>
      name
        .replace(
          /^.*(?:不(?:能|可以?|要|宜)?|少|忌)[吃喝]?|^(?:我|对|一点?|吃|喝)+|(?<!过敏|有点|严重|轻微|类|等|都|就|也|了|会)(?:过敏|有点|严重|轻微|类|等|都|就|也|了|会)+$/g,
          '',
        )
        .replace(/(?<=.)(?:怎么|如何|能(?!量)|可以|该|吃什么|为什么)[^]*/, '')
        .trim(),
    )
    .filter((name) => /^\p{Script=Han}{1,8}$/u.test(name) && !NO_NAME.test(name));

const isGroup = (name: string): name is FoodGroup => Object.hasOwn(FOOD_GROUPS, name);

const groupOf = (name: string): FoodGroup | undefined =>
  isGroup(name)
    ? name
    : (ALIKE.find((group) => holds(name, FOOD_GROUPS[group])) ??
      CALLED.find(([called]) => called.test(name))?.[1]);

const isFood = (name: string) =>
  !NO_FOOD.test(name) && !MEDICINE.test(name) && (!!groupOf(name) || OTHER_FOODS.test(name));

const IS_STATE = /不耐|素|斋|清真|洁食|五[辛荤]|孕|[病症炎]$|期$/;

/** Medicines that tell of an illness, as whose cure they are known: "别嘌醇", "卡马西平". */
export const curesNamed = (list: string): string[] =>
  partsOf(list).filter(
    (name) =>
      /^\p{Script=Han}{2,10}$/u.test(name) &&
      isGround(name) &&
      !IS_STATE.test(name) &&
      !groupOf(name) &&
      !medicinesNamed(name).length,
  );

/** The foods of a list that are known by name. */
export const foodsNamed = (list: string): string[] => namesIn(list).filter(isFood);

/** What else stands there and may be eaten or taken: nobody knows which texts hold it. */
export const unknownNamed = (list: string): string[] =>
  namesIn(list).filter(
    (name) => name.length > 1 && !NO_FOOD.test(name) && !isFood(name) && !medicinesNamed(name).length,
  );

/** Dried mangoes are mangoes. */
const HOW_IT_IS_MADE = /(?<=..)(?:[干汁酱脯]|蜜饯)$/;

/** Whoever does not eat perch gets no fish at all. A food that stands in no group is known by its own name. */
export function patternsOf(name: string): readonly string[] {
  const group = groupOf(name);
  return withDishes(group ? FOOD_GROUPS[group] : [name.replace(HOW_IT_IS_MADE, '')]);
}

const dishesWith = new Map<string, readonly string[]>();

/** Bean paste is itself made of something: "麻婆豆腐" holds broad beans. */
const withSauces = (made: string): string =>
  [made, ...made.split(' ').map((part) => (part.endsWith('酱') ? (DISHES[part] ?? '') : ''))].join(' ');

/** Also the dishes that hold such a food. */
export function withDishes(patterns: readonly string[]): readonly string[] {
  const key = patterns.join(' ');
  const known = dishesWith.get(key);
  if (known) return known;
  const dishes = Object.keys(DISHES).filter(
    (dish) => !holds(dish, patterns) && holds(withSauces(DISHES[dish]), patterns),
  );
  if (dishesWith.size >= MOST_KEPT) dishesWith.clear();
  dishesWith.set(key, [...patterns, ...dishes]);
  return [...patterns, ...dishes];
}

export const holds = (text: string, patterns: readonly string[]) =>
  patterns.some((pattern) => new RegExp(pattern).test(text));
