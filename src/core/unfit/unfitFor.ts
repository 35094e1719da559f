import { inSimplified } from '../emergency/inSimplified';
import { isExpecting } from '../emergency/isExpecting';
import { isJapanese } from '../emergency/japaneseSigns';

import { FOOD_GROUPS, STRAINS, type FoodGroup, type Strain } from './foodGroups';
import { toldAbroad } from './toldAbroad';
import type { CommonGround } from './tongues/tongue';

/** What is known of somebody, as far as it decides what they eat and do. */
export type ToldOfSomebody = {
  /** In free words: what they ask for, their illnesses, operations and medicines, their constitution. */
  words?: readonly string[];
  /** What stands in a list of allergies or of foods that they avoid. */
  avoided?: readonly string[];
  age?: number;
};

export type Unfit = {
  /** Why: "血糖高", "对鱼过敏". */
  grounds: readonly string[];
  /** What they do not eat, by its common names. */
  named: readonly string[];
  /** What they are allergic to as they told it, where nobody knows which foods hold it. */
  unchecked: readonly string[];
  /** Patterns by which a text shows that it holds such a food, or asks for what they should not do. */
  foods: readonly string[];
  strains: readonly string[];
};

type GroundName = CommonGround | '忌五辛' | '怀孕' | '阳虚质' | '阴虚质' | '湿热质' | '痰湿质' | '血瘀质';

type Ground = {
  /** How it is told to whom it concerns. */
  name: GroundName;
  /** Whether people and records speak of it. */
  isTold: (told: string) => boolean;
  foods?: readonly FoodGroup[];
  strains?: readonly Strain[];
};

/** "没有糖尿病" speaks of none. */
const DENIED = '(?<!没有?|没得过?|不是|并非|无|预防)';

/** `told` is a pattern for the words in which people speak of it. */
function ground(
  name: GroundName,
  told: string | Ground['isTold'],
  foods: readonly FoodGroup[] = [],
  strains: readonly Strain[] = [],
): Ground {
  if (typeof told !== 'string') return { name, isTold: told, foods, strains };
  const words = new RegExp(`${DENIED}(?:${told})`, 'i');
  return { name, isTold: (text) => words.test(text), foods, strains };
}

const ON_ONE_S_FEET: readonly Strain[] = ['站着练', '站式功法', '下蹲', '单脚和踮脚', '用力'];

/** What excludes what: ways to eat, illnesses, operations and injuries, pregnancy, medicines, age and constitution. */
const GROUNDS: readonly Ground[] = [
  ground('吃素', '素食|吃素|吃斋|茹素|净素|不[沾吃碰]荤', ['肉', '海鲜']),
  ground('吃全素', '纯素|全素|严格素食', ['肉', '海鲜', '蛋', '奶制品', '蜂蜜']),
  ground('忌五辛', '净素|五辛|五荤|佛教', ['五辛']),
  ground('清真饮食', '清真|穆斯林|回族', ['猪肉', '酒']),
  ground('犹太洁食', '犹太|洁食', ['猪肉', '虾蟹', '贝类']),
  ground('乳糖不耐', '乳糖不耐', ['奶制品']),
  ground('麸质不耐', '麸质|乳糜泻', ['麦类面食']),
  ground('蚕豆病', '蚕豆病|G6PD', ['蚕豆']),

  ground(
    '血糖高',
    '糖尿病|血糖[^，。；不]{0,3}高|高血糖|控糖|糖前期|胰岛素|二甲双胍|降糖药',
    ['甜食', '粥'],
    ['热水和热敷'],
  ),
  ground('痛风或尿酸高', '痛风|尿酸|嘌呤|别嘌醇|非布司他', ['海鲜', '内脏', '浓肉汤', '羊肉', '酒']),
  ground('肾病', '肾[病炎衰]|肾不好|肾功能|肾脏病|肾不全|慢性肾|透析|尿毒症|肌酐|肾移植', [
    '高钾的菜果',
    '大量喝水',
    '杂粮和豆',
    '腌制品',
    '内脏',
    '浓肉汤',
    '酒',
    '药材',
  ]),
  ground('肾结石', '肾结石|尿路结石|输尿管结石', ['高草酸', '内脏']),
  ground(
    '血压高',
    '高血压|血压[^，。；不]{0,3}高|血压[^，。；不]{0,4}(?:1[4-9]\\d|2\\d\\d|一百[四五六七八九])|降压药|沙坦|地平|洛尔',
    ['腌制品', '酒', '浓茶和咖啡', '柚子'],
    ['弯腰低头', '憋气'],
  ),
  ground(
    '心脏病',
    '冠心病|心脏病|心脏手术|瓣膜|心脏不好|支架|搭桥|心衰|心力衰竭|心梗|心绞痛|房颤|心律不齐',
    ['油腻', '腌制品', '酒', '浓茶和咖啡', '柚子', '大量喝水'],
    ['用力', '憋气', '热水和热敷'],
  ),
  ground(
    '中风',
    '中风|卒中|脑梗|脑出血|偏瘫',
    ['油腻', '腌制品', '酒'],
    ['弯腰低头', '用力', '憋气', '单脚和踮脚', '热水和热敷'],
  ),
  ground('血脂高', '血脂|胆固醇|甘油三酯|他汀', ['油腻', '内脏', '柚子']),
  ground('肝病', '脂肪肝|肝炎|肝硬化|乙肝|丙肝|转氨酶|肝不好', ['酒', '油腻', '生冷', '药材']),
  ground('胃病', '胃溃疡|十二指肠|胃炎|胃出血|反流|反酸|烧心|胃病|胃不好', [
    '辣',
    '酸',
    '酒',
    '浓茶和咖啡',
    '油腻',
    '糯米',
  ]),
  ground('胆或胰腺的病', '胆囊|胆结石|胆管|胰腺', ['油腻', '酒', '浓肉汤']),
  ground('甲状腺的病', '甲亢|甲状腺|桥本', ['含碘高的', '浓茶和咖啡']),
  ground('便秘', '便秘|大便[又很有点]*[干硬]', ['收涩']),
  ground('肠炎', '结肠炎|肠炎|克罗恩', ['辣', '酒', '生冷', '油腻']),
  ground('腹泻', '腹泻|拉肚子|便溏|大便稀', ['生冷', '奶制品', '油腻', '蜂蜜']),
  ground('痔疮', '痔疮|肛裂', ['辣', '酒']),
  ground('贫血', '贫血', ['浓茶和咖啡']),
  ground('癌症治疗', '化疗|放疗|肿瘤|癌', ['生冷', '酒', '柚子', '药材'], ['用力', '热水和热敷', '按穴']),
  ground('癫痫', '癫痫|羊癫疯', ['酒', '浓茶和咖啡'], ['单脚和踮脚', '憋气', '热水和热敷']),
  ground('肺病或哮喘', '哮喘|慢阻肺|慢性肺病|肺气肿|气胸', [], ['憋气', '用力']),

  ground(
    '刚做过手术',
    '(?:刚|才|昨天|上周|上个?(?:星期|礼拜|月)|[天周]前)[^，。；]{0,12}(?:手术|开[完了过]*刀|置换|剖[腹宫]产)|手术后|术后|做完手术|刚出院',
    ['酒', '辣', '活血的药食'],
    [...ON_ONE_S_FEET, '弯腰低头', '举臂', '憋气', '热水和热敷', '按穴'],
  ),
  ground(
    '骨折或扭伤',
    '骨折|骨裂|扭伤|扭到|崴|脱臼|石膏|拐杖|跟腱断',
    ['酒'],
    [...ON_ONE_S_FEET, '热水和热敷', '按穴'],
  ),
  ground('站不了', '轮椅|截瘫|瘫痪|截肢|卧床|[站走]不(?:起来|了路?)|不能(?:站|走路)', [], ON_ONE_S_FEET),
  ground('膝盖或关节不好', '膝|半月板|韧带|关节炎|关节置换|关节[疼痛]|滑膜', [], ['下蹲', '单脚和踮脚']),
  ground('腰不好', '腰椎|椎间盘|腰突|腰伤|闪了腰|腰[^，。；]{0,2}[疼痛]|坐骨神经', [], ['弯腰低头', '用力']),
  ground('颈椎不好', '颈椎', [], ['转头仰头']),
  ground('肩膀不好', '肩周炎|冻结肩|肩袖|肩膀?[^，。；]{0,2}[疼痛伤]', [], ['举臂']),
  ground('骨质疏松', '骨质疏松|骨松', [], ['弯腰低头', '用力', '单脚和踮脚']),
  ground('静脉曲张或血栓', '静脉曲张|血栓', [], ['热水和热敷', '按穴']),
  ground('眼病', '青光眼|眼底|视网膜|眼科手术', [], ['弯腰低头', '憋气', '用力']),
  ground('头晕', '头晕|眩晕|耳石', [], ['转头仰头', '弯腰低头', '单脚和踮脚', '热水和热敷']),
  ground('疝气', '疝', [], ['用力', '憋气']),
  ground('皮肤有破损', '伤口|湿疹|皮炎|烫伤', ['辣', '酒'], ['热水和热敷']),
  ground('发烧', '发烧|发热|高烧|低烧', ['油腻', '酒'], ['用力', '热水和热敷', '按穴']),

  ground(
    '怀孕',
    isExpecting,
    ['酒', '生冷', '内脏', '活血的药食', '药材', '滑利寒凉', '浓茶和咖啡'],
    ['按穴', '站式功法', '用力', '下蹲', '弯腰低头', '单脚和踮脚', '憋气', '热水和热敷'],
  ),
  ground('哺乳或坐月子', '哺乳|喂奶|坐月子|产后', ['酒', '浓茶和咖啡', '回奶'], ['用力']),
  ground('经期', '来月经|来例假|来姨妈|经期|痛经', ['生冷', '活血的药食']),

  ground(
    '服抗凝或抗血小板的药',
    '华法林|沙班|达比加群|抗凝|薄血|血液稀释|氯吡格雷|阿司匹林|波立维',
    ['活血的药食', '药材', '柚子', '酒'],
    ['按穴', '单脚和踮脚'],
  ),
  ground('吃不能配酒的药', '(?:头孢|硝唑)(?![^，。；]{0,6}过敏)|安眠药|抗抑郁药', ['酒']),

  ground(
    '是孩子',
    '(?<![要生带])孩子|宝宝|小孩|小朋友|幼儿|婴儿|儿子|女儿|孙子|孙女|娃',
    ['酒', '浓茶和咖啡', '药材'],
    ['憋气', '热水和热敷'],
  ),
  ground('不到一岁', '婴儿|新生儿|[几一二三四五六七八九十\\d]个?月大|不到一岁', ['蜂蜜', '坚果', '花生']),
  ground(
    '上了年纪',
    '老人|老年|爷爷|奶奶|外公|外婆|姥|[七八九]十[多几]?岁|[6-9]\\d ?岁',
    ['糯米'],
    ['单脚和踮脚', '用力'],
  ),

  ground('阳虚质', '阳虚', ['寒凉之物', '生冷']),
  ground('阴虚质', '阴虚', ['温热之物', '辣']),
  ground('湿热质', '湿热', ['温热之物', '辣', '油腻', '酒', '甜食']),
  ground('痰湿质', '痰湿', ['甜食', '油腻', '糯米']),
  ground('血瘀质', '血瘀', ['生冷', '油腻', '腌制品']),
];

/** "对鱼和虾过敏"; without the first word only a known food counts: "换季过敏" names none. */
const ALLERGIC_TO = /(?:对|吃了?)([^，。；：！？对吃]{1,24}?)(?<![不没无])过敏/g;
const ALLERGY = /([\p{Script=Han}、]{1,12}?)(?:[都就会]{0,2})(?<![不没无])过敏/gu;
/** "一喝牛奶就拉肚子": a known food, and what the body answers. */
const REACTS_TO =
  /[吃喝沾]了?([^，。；！？吃喝]{1,10}?)(?:以?后)?(?:嘴[巴唇]?|脸|舌头|喉咙|身上|全身|皮肤|肚子|就|会|都|总是?|老是?)+[^，。；！？]{0,3}(?:肿|疹|痒|麻|长包|起包|拉肚子|拉稀|腹泻|胀气?|吐|喘)/g;
/** As it stands in a record. */
const NOTED_ALLERGY = /(?<=^|；)([^，。；]{1,60})过敏(?=；|$)/g;
const AVOIDED =
  /(?:不(?:能|可以?|要|宜|敢|爱|喜欢)?|别|禁|戒|少)(?:再|多)?[吃喝碰沾]了?([^，。；！？]{1,24})|(?<!禁)忌[口食吃]?[：:]?([^，。；！？]{1,60})/g;

/** Under an allergy stands also what nobody eats. */
const NO_FOOD =
  /换季|季节|皮肤|鼻|霉素|西林|磺胺|头孢|沙星|匹林|洛芬|酚|碘|麻醉|造影|疫苗|药|花粉|螨|粉尘|灰尘|洗|化妆|香水|染发|毛发?$|猫|狗|宠物|乳胶|橡胶|金属|紫外线|日光|阳光|冷空气|蚊|蜂蜇|^(?:无|没有|不详|未知)$/;
/** "不吃饭" and "别吃太多" name no food. */
const NO_NAME = /^(?:[早午晚]?[饭餐]|东西|太|得|多|下|完|了|上|到|过|撑|什么|夜宵|零食)/;

/** Everything that somebody cannot eat or should not do, and why. */
export function unfitFor({ words = [], avoided = [], age }: ToldOfSomebody): Unfit {
  const abroad = toldAbroad(words.join('；'), avoided);
  const told = [
    ...words
      .flatMap((said) => said.split('；'))
      .filter((said) => !isJapanese(said))
      .map(inSimplified),
    ...(age !== undefined && age < 14 ? ['孩子'] : []),
    ...(age !== undefined && age < 1 ? ['婴儿'] : []),
    ...(age !== undefined && age >= 65 ? ['老人'] : []),
  ].join('；');
  const isToldAbroad = (name: GroundName) =>
    name === '怀孕' ? isExpecting(words.join('；')) : abroad.grounds.some((ground) => ground === name);
  const grounds = GROUNDS.filter(({ name, isTold }) => isTold(told) || isToldAbroad(name));
  const names = [
    ...avoided.flatMap(foodsNamed),
    ...[ALLERGIC_TO, NOTED_ALLERGY, AVOIDED]
      .flatMap((said) => [...told.matchAll(said)])
      .flatMap(([, names, others]) => foodsNamed(names ?? others)),
    ...[ALLERGY, REACTS_TO]
      .flatMap((said) => [...told.matchAll(said)])
      .flatMap(([, names]) => foodsNamed(names).filter(groupOf)),
    ...abroad.foods,
  ];
  const groups = grounds.flatMap(({ foods = [] }) => foods);
  return {
    grounds: unique([...names.map((name) => `忌${name}`), ...grounds.map(({ name }) => name)]),
    named: unique([...names, ...groups]),
    unchecked: abroad.unknown,
    foods: unique([...names.flatMap(patternsOf), ...groups.flatMap((group) => FOOD_GROUPS[group])]),
    strains: unique(grounds.flatMap(({ strains = [] }) => strains).flatMap((strain) => STRAINS[strain])),
  };
}

const unique = <Item>(items: readonly Item[]) => [...new Set(items)];

const foodsNamed = (names: string): string[] =>
  names
    .split(/[、，,；;/\s的]|和|与|跟|及|或|还有|以及/)
    .map((name) =>
      name
        .replace(
          /^.*(?:不(?:能|可以?|要|宜)?|少|忌)[吃喝]?|^(?:我|对|一点?|吃|喝)+|(?:过敏|不耐受?|有点|严重|轻微|类|等|都|就|也|了|会)+$/g,
          '',
        )
        .trim(),
    )
    .filter((name) => /^\p{Script=Han}{1,8}$/u.test(name) && !NO_FOOD.test(name) && !NO_NAME.test(name));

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
];

const isGroup = (name: string): name is FoodGroup => Object.hasOwn(FOOD_GROUPS, name);

const groupOf = (name: string): FoodGroup | undefined =>
  isGroup(name) ? name : ALIKE.find((group) => holds(name, FOOD_GROUPS[group]));

/** Whoever does not eat perch gets no fish at all. A food that stands in no group is known by its own name. */
function patternsOf(name: string): readonly string[] {
  const group = groupOf(name);
  return group ? FOOD_GROUPS[group] : [name];
}

const holds = (text: string, patterns: readonly string[]) =>
  patterns.some((pattern) => new RegExp(pattern).test(text));

/** What a text speaks against is not in it: "不加糖", "停掉甜饮料". */
const AGAINST =
  /[^，。；：、]*(?:少[吃喝]|也不|先别|先停|停到|先放|也算)[^，。；：、]*|(?:不|别|忌|少(?![许量])|停|戒|避开|无(?=[糖酒]))[^，。；：、]*/g;

/** Whether a text holds none of the foods, or asks for nothing that they should not do. */
export const isFit = (text: string, patterns: readonly string[]): boolean =>
  !holds(text.replace(AGAINST, ''), patterns);
