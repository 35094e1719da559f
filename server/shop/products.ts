import type { ProductBlock } from '@/chat/conversation/chatMessage';
import type { NineType } from '@/almanac/nineTypes';
import type { CareKind } from '../assistant/topics/topic';

export type Product = {
  id: string;
  name: string;
  subtitle: string;
  /** Yuan. */
  price: number;
  /** What it is good for, in the words in which people ask. */
  uses: readonly string[];
  kind: CareKind;
  suits: readonly NineType[];
};

export const PRODUCTS: readonly Product[] = [
  {
    id: 'eye-mask',
    name: '真丝遮光眼罩',
    subtitle: '遮光不压眼，午睡和出差都用得上',
    price: 69,
    uses: ['助眠', '睡不着', '午睡', '安神', '熬夜'],
    kind: 'lifestyle',
    suits: ['气虚质', '阴虚质'],
  },
  {
    id: 'lily-tea',
    name: '百合莲子晚安茶',
    subtitle: '不含咖啡因，晚饭后一小杯',
    price: 48,
    uses: ['助眠', '安神', '睡不着', '多梦', '茶', '养生茶'],
    kind: 'diet',
    suits: ['阴虚质', '气郁质'],
  },
  {
    id: 'foot-basin',
    name: '深桶保温泡脚桶',
    subtitle: '水位过踝，二十分钟不用续水',
    price: 159,
    uses: ['泡脚', '手脚冰凉', '怕冷', '冬天', '暖'],
    kind: 'lifestyle',
    suits: ['阳虚质', '血瘀质'],
  },
  {
    id: 'moxa-patch',
    name: '自热艾草暖贴',
    subtitle: '隔着一层衣服贴，温热六小时',
    price: 39.9,
    uses: ['艾草', '艾灸', '怕冷', '痛经', '腰疼', '腰酸'],
    kind: 'lifestyle',
    suits: ['阳虚质', '血瘀质'],
  },
  {
    id: 'coix-tea',
    name: '炒薏米陈皮茶',
    subtitle: '小火炒透再装袋，饭后泡一包',
    price: 45,
    uses: ['祛湿', '湿气', '薏米', '茶', '腹胀', '养胃'],
    kind: 'diet',
    suits: ['痰湿质', '湿热质'],
  },
  {
    id: 'yam-porridge',
    name: '山药小米粥料',
    subtitle: '七天七袋，早上焖一碗',
    price: 56,
    uses: ['早餐', '健脾', '养胃', '没胃口', '补气', '食品'],
    kind: 'diet',
    suits: ['气虚质', '平和质'],
  },
  {
    id: 'rose-tea',
    name: '玫瑰陈皮茶',
    subtitle: '整朵玫瑰配三年陈皮',
    price: 42,
    uses: ['疏肝', '烦躁', '叹气', '经前', '茶'],
    kind: 'diet',
    suits: ['气郁质', '血瘀质'],
  },
  {
    id: 'neck-wrap',
    name: '颈肩热敷披肩',
    subtitle: '三档温度，十五分钟自动关',
    price: 189,
    uses: ['颈椎', '肩颈', '落枕', '久坐', '按摩'],
    kind: 'lifestyle',
    suits: ['血瘀质', '气郁质'],
  },
  {
    id: 'knee-wrap',
    name: '羊毛护膝',
    subtitle: '夹层羊毛，戴着能弯腿走路',
    price: 79,
    uses: ['膝盖', '关节', '老寒腿', '怕冷'],
    kind: 'lifestyle',
    suits: ['阳虚质'],
  },
  {
    id: 'yoga-mat',
    name: '天然橡胶练功垫',
    subtitle: '八段锦、拉伸都够宽，不打滑',
    price: 139,
    uses: ['八段锦', '拉伸', '运动', '瑜伽'],
    kind: 'exercise',
    suits: ['平和质', '痰湿质'],
  },
  {
    id: 'lavender-oil',
    name: '薰衣草精油',
    subtitle: '扩香两滴，不直接抹在皮肤上',
    price: 88,
    uses: ['精油', '香薰', '安神', '助眠', '焦虑'],
    kind: 'emotion',
    suits: ['气郁质'],
  },
  {
    id: 'saline-wash',
    name: '生理盐水洗鼻器',
    subtitle: '配三十包盐，水温到手腕不凉',
    price: 65,
    uses: ['鼻炎', '过敏', '花粉', '鼻塞'],
    kind: 'lifestyle',
    suits: ['特禀质'],
  },
];

/** Those that a search means, the best first. */
export const searchProducts = (query: string): Product[] =>
  PRODUCTS.map((product) => ({
    product,
    hits: matchedUses(product, query).length + Number(product.name.includes(query)),
  }))
    .filter(({ hits }) => hits > 0)
    .sort((a, b) => b.hits - a.hits)
    .map(({ product }) => product);

const matchedUses = ({ uses }: Product, text: string) => uses.filter((use) => text.includes(use));

/** What may stand beside an advice: only within one of its parts, and only where it is meant for the matter. */
export function productFor(
  question: string,
  topic: string,
  kinds: readonly string[],
): ProductBlock | undefined {
  const product = searchProducts(`${question} ${topic}`).find(({ kind }) => kinds.includes(kind));
  if (!product) return undefined;
  const term = encodeURIComponent(product.name);
  return {
    type: 'product',
    category: product.kind,
    name: product.name,
    reason: product.subtitle,
    links: [
      { platform: 'taobao', url: `https://s.taobao.com/search?q=${term}` },
      { platform: 'jd', url: `https://search.jd.com/Search?keyword=${term}` },
    ],
  };
}
