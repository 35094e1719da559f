import type { FiveElement } from '@/almanac/fiveElements';
import type { NineType } from '@/almanac/nineTypes';
import type { ShopPart } from '@/shop/shopParts';
import type { CareKind } from '../topics/topic';

export type Product = {
  id: string;
  name: string;
  subtitle: string;
  category: ShopPart;
  /** Yuan. */
  price: number;
  originalPrice?: number;
  spec: string;
  /** What it is good for, in the words in which people ask. */
  uses: readonly string[];
  kind: CareKind;
  suits: readonly NineType[];
  elements: readonly FiveElement[];
  scenes: readonly string[];
  /** How many there were, and how many were sold before the shop came into the app. */
  stock: number;
  soldBefore: number;
  /** From 0 to 50: how much the merchant would like it to be seen. */
  weight: number;
  merchant: string;
  description: string;
  usage: string;
  ingredients: string;
};

/** What the shop sells. Nothing here heals, and no text says so. */
export const PRODUCTS: readonly Product[] = [
  {
    id: 'eye-mask',
    name: '真丝遮光眼罩',
    subtitle: '遮光不压眼，午睡和出差都用得上',
    category: '起居好物',
    price: 69,
    originalPrice: 89,
    spec: '均码 · 月白',
    uses: ['助眠', '睡不着', '午睡', '安神', '熬夜'],
    kind: 'lifestyle',
    suits: ['气虚质', '阴虚质'],
    elements: ['水', '火'],
    scenes: ['午憩', '出差'],
    stock: 86,
    soldBefore: 412,
    weight: 20,
    merchant: '栖白织造',
    description:
      '正反两面都是桑蚕丝，中间一层薄棉，鼻翼处多缝了一道软边，侧睡时也不漏光。绑带可调，不勒头发。\n适合午间小睡、坐飞机，或与晚睡的人同屋。',
    usage: '戴之前取下隐形眼镜。每周用冷水和中性洗衣液轻揉一次，阴干，不拧不晒。',
    ingredients: '面料：桑蚕丝 100%。夹层：棉。绑带：锦纶、氨纶。',
  },
  {
    id: 'lily-tea',
    name: '百合莲子晚安茶',
    subtitle: '不含咖啡因，晚饭后一小杯',
    category: '茶与汤饮',
    price: 48,
    originalPrice: 58,
    spec: '6 克 × 15 包',
    uses: ['助眠', '安神', '睡不着', '多梦', '茶', '养生茶'],
    kind: 'diet',
    suits: ['阴虚质', '气郁质'],
    elements: ['火', '金'],
    scenes: ['睡前', '秋季'],
    stock: 140,
    soldBefore: 986,
    weight: 40,
    merchant: '云麓茶事',
    description:
      '百合、莲子、酸枣仁低温烘干后切碎装袋，汤色浅黄，入口微甜，没有茶叶，也就没有咖啡因。\n白天话多、夜里心静不下来的人，晚饭后泡一小杯，坐着慢慢喝完。',
    usage: '一包用 200 毫升热水焖八分钟，睡前一小时喝完。夜里容易起身的人减半。',
    ingredients: '百合、莲子、酸枣仁、桂圆肉、甘草。对其中任何一样过敏的人请勿饮用。',
  },
  {
    id: 'foot-basin',
    name: '深桶保温泡脚桶',
    subtitle: '水位过踝，二十分钟不用续水',
    category: '温养',
    price: 159,
    originalPrice: 199,
    spec: '高 40 厘米 · 带盖',
    uses: ['泡脚', '手脚冰凉', '怕冷', '冬天', '暖'],
    kind: 'lifestyle',
    suits: ['阳虚质', '血瘀质'],
    elements: ['水'],
    scenes: ['睡前', '冬季'],
    stock: 42,
    soldBefore: 356,
    weight: 35,
    merchant: '木石居',
    description:
      '双层桶壁中间是发泡保温层，42 度的水放二十分钟只降两三度。桶深过小腿肚，底下有圆点，踩着像走石子路。\n不插电，冬天夜里泡一泡脚，身上暖了再睡。',
    usage:
      '水温 38 至 42 度，先用手试，泡十五到二十分钟，微微出汗即可。糖尿病、静脉曲张的人和孕妇请先问过医生。',
    ingredients: '桶身：食品级聚丙烯。保温层：聚氨酯发泡。底垫：硅胶。',
  },
  {
    id: 'moxa-patch',
    name: '自热艾草暖贴',
    subtitle: '隔着一层衣服贴，温热六小时',
    category: '温养',
    price: 39.9,
    spec: '10 片',
    uses: ['艾草', '艾灸', '怕冷', '痛经', '腰疼', '腰酸'],
    kind: 'lifestyle',
    suits: ['阳虚质', '血瘀质'],
    elements: ['水', '土'],
    scenes: ['经期', '冬季'],
    stock: 260,
    soldBefore: 1530,
    weight: 25,
    merchant: '艾里',
    description:
      '撕开见风就热，十分钟升到 50 度上下，能暖六个小时左右。里面掺了艾绒，靠近了有淡淡的草香。\n小肚子、后腰、膝盖，哪里凉贴哪里。',
    usage: '一定隔着一层衣服贴，不贴皮肤，不在睡着时用。发红、发痒就取下。皮肤知觉迟钝的人请勿使用。',
    ingredients: '铁粉、水、活性炭、蛭石、盐、艾绒。',
  },
  {
    id: 'coix-tea',
    name: '炒薏米陈皮茶',
    subtitle: '小火炒透再装袋，饭后泡一包',
    category: '茶与汤饮',
    price: 45,
    spec: '5 克 × 20 包',
    uses: ['祛湿', '湿气', '薏米', '茶', '腹胀', '养胃'],
    kind: 'diet',
    suits: ['痰湿质', '湿热质'],
    elements: ['土'],
    scenes: ['饭后', '长夏', '化湿'],
    stock: 175,
    soldBefore: 1204,
    weight: 30,
    merchant: '云麓茶事',
    description:
      '薏米先小火炒到发黄，寒凉的性子去掉大半，再配三年的陈皮。闻着是米香，喝着有一点橘皮的苦。\n梅雨天身上发沉、饭后肚子胀，泡一包很顺口。',
    usage: '一包用 300 毫升开水焖五分钟，饭后半小时喝，可续一次水。孕妇请勿饮用。',
    ingredients: '炒薏米、陈皮、赤小豆、茯苓。',
  },
  {
    id: 'yam-porridge',
    name: '山药小米粥料',
    subtitle: '七天七袋，早上焖一碗',
    category: '五谷',
    price: 56,
    originalPrice: 66,
    spec: '60 克 × 7 袋',
    uses: ['早餐', '健脾', '养胃', '没胃口', '补气', '食品'],
    kind: 'diet',
    suits: ['气虚质', '平和质'],
    elements: ['土'],
    scenes: ['清晨', '四季'],
    stock: 98,
    soldBefore: 738,
    weight: 45,
    merchant: '一亩谷仓',
    description:
      '铁棍山药切片冻干，配当年的黄小米、红枣和芡实。头天夜里放进焖烧杯，早上起来就是一碗粥。\n没胃口的早晨，先喝几口热的。',
    usage: '一袋加 500 毫升开水，焖烧杯里放两小时，或小火煮二十五分钟。血糖偏高的人去掉红枣，少喝一些。',
    ingredients: '小米、铁棍山药、芡实、红枣。',
  },
  {
    id: 'rose-tea',
    name: '玫瑰陈皮茶',
    subtitle: '整朵玫瑰配三年陈皮',
    category: '茶与汤饮',
    price: 42,
    spec: '4 克 × 15 包',
    uses: ['疏肝', '烦躁', '叹气', '经前', '茶'],
    kind: 'diet',
    suits: ['气郁质', '血瘀质'],
    elements: ['木'],
    scenes: ['午后', '春季', '花茶'],
    stock: 122,
    soldBefore: 865,
    weight: 30,
    merchant: '云麓茶事',
    description:
      '平阴的重瓣玫瑰，整朵烘干，泡开了花还在。陈皮让它不至于太香。\n一个下午叹了三回气，就起来泡一杯，到窗边站一会儿。',
    usage: '一包用 250 毫升 85 度的水泡三分钟，可续两次。经量偏多的日子和怀孕时先停一停。',
    ingredients: '重瓣玫瑰、陈皮、佛手。',
  },
  {
    id: 'neck-wrap',
    name: '颈肩热敷披肩',
    subtitle: '三档温度，十五分钟自动关',
    category: '温养',
    price: 189,
    originalPrice: 239,
    spec: 'USB 供电 · 灰紫',
    uses: ['颈椎', '肩颈', '落枕', '久坐', '按摩'],
    kind: 'lifestyle',
    suits: ['血瘀质', '气郁质'],
    elements: ['木', '水'],
    scenes: ['久坐', '傍晚舒缓'],
    stock: 35,
    soldBefore: 297,
    weight: 25,
    merchant: '木石居',
    description:
      '前襟有两颗磁扣，披上就不滑，热的地方正好在后颈到肩井一带。45、50、55 度三档，十五分钟自己关。\n久坐一天，傍晚披着看两页书。',
    usage: '先用最低一档。隔一层薄衣，一天不超过两次。睡着、喝过酒或皮肤有伤时不用。',
    ingredients: '面料：短绒聚酯。发热层：碳纤维。水洗前取下电源线。',
  },
  {
    id: 'knee-wrap',
    name: '羊毛护膝',
    subtitle: '夹层羊毛，戴着能弯腿走路',
    category: '温养',
    price: 79,
    spec: '一对 · 中号',
    uses: ['膝盖', '关节', '老寒腿', '怕冷'],
    kind: 'lifestyle',
    suits: ['阳虚质'],
    elements: ['水'],
    scenes: ['冬季', '长辈'],
    stock: 64,
    soldBefore: 521,
    weight: 15,
    merchant: '栖白织造',
    description:
      '外面是弹力棉，里面一层羊毛，膝盖骨的位置留了活口，蹲下、上楼都不往下掉。\n给爱跳广场舞又怕凉的长辈。',
    usage: '量膝盖上方十厘米处的腿围：36 到 42 厘米选中号。睡觉时取下。冷水手洗，平铺晾干。',
    ingredients: '里层：羊毛 80%、聚酯 20%。外层：棉、氨纶。',
  },
  {
    id: 'yoga-mat',
    name: '天然橡胶练功垫',
    subtitle: '八段锦、拉伸都够宽，不打滑',
    category: '起居好物',
    price: 139,
    originalPrice: 169,
    spec: '183 × 68 厘米 · 5 毫米',
    uses: ['八段锦', '拉伸', '运动', '瑜伽'],
    kind: 'exercise',
    suits: ['平和质', '痰湿质'],
    elements: ['木', '土'],
    scenes: ['晨起', '升阳'],
    stock: 51,
    soldBefore: 268,
    weight: 20,
    merchant: '木石居',
    description:
      '比寻常的垫子宽七厘米，站着练八段锦，两脚打开也踩得住。底面是天然橡胶，木地板和瓷砖上都不滑。\n铺在窗边，早上醒来先站上去。',
    usage: '新垫子有橡胶味，通风处摊开两三天就散。用湿布擦，不暴晒。对乳胶过敏的人请勿选用。',
    ingredients: '底层：天然橡胶。面层：聚氨酯。',
  },
  {
    id: 'lavender-oil',
    name: '薰衣草精油',
    subtitle: '扩香两滴，不直接抹在皮肤上',
    category: '香与静心',
    price: 88,
    spec: '10 毫升',
    uses: ['精油', '香薰', '安神', '助眠', '焦虑'],
    kind: 'emotion',
    suits: ['气郁质'],
    elements: ['火', '木'],
    scenes: ['睡前', '静心'],
    stock: 73,
    soldBefore: 449,
    weight: 35,
    merchant: '一缕',
    description:
      '真正薰衣草的花穗蒸馏而来，气味偏青，不甜腻。两滴就够一间卧室。\n关灯前点上扩香石，听着呼吸躺下。',
    usage:
      '滴在扩香石或扩香机里，一次两滴，半小时后关掉。不内服，不直接抹在皮肤上。孕妇、婴幼儿和家有猫狗的请勿使用。',
    ingredients: '薰衣草（Lavandula angustifolia）花穗精油 100%。',
  },
  {
    id: 'saline-wash',
    name: '生理盐水洗鼻器',
    subtitle: '配三十包盐，水温到手腕不凉',
    category: '起居好物',
    price: 65,
    spec: '300 毫升 · 含盐 30 包',
    uses: ['鼻炎', '过敏', '花粉', '鼻塞'],
    kind: 'lifestyle',
    suits: ['特禀质'],
    elements: ['金'],
    scenes: ['春季', '秋季', '呼吸道'],
    stock: 0,
    soldBefore: 633,
    weight: 10,
    merchant: '清和堂',
    description:
      '瓶口是软硅胶，顶着鼻孔不疼，轻轻一捏水就过去。盐按 0.9% 配好，一包配一瓶，不用称。\n花粉季回家先洗一洗，鼻子清爽不少。',
    usage:
      '只用烧开后放温的水或纯净水，不用生水。低头、张嘴、轻捏。耳朵疼、鼻子出血时不用。儿童须有大人在旁。',
    ingredients: '瓶身：聚乙烯。喷头：硅胶。盐：氯化钠、碳酸氢钠。',
  },
];
