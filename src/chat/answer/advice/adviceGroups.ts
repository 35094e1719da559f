import type { RichBlock } from '@/chat/conversation/chatMessage';
import type { IconName } from '@/core/screen/Icon';
import { cleanHeading } from '@/core/screen/text/markdownBlocks';

import type { AdviceCard } from './adviceSection';

/** The kinds of advice, in the order in which they are shown. */
const ADVICE_CATEGORIES = {
  diet: { label: '饮食搭配', traditional: '飲食搭配', icon: 'restaurant-outline' },
  lifestyle: { label: '生活起居', traditional: '生活起居', icon: 'bed-outline' },
  emotion: { label: '情志调理', traditional: '情志調理', icon: 'heart-outline' },
  acupoint: { label: '经络穴位', traditional: '經絡穴位', icon: 'hand-left-outline' },
  exercise: { label: '武术导引', traditional: '武術導引', icon: 'body-outline' },
  breath: { label: '呼吸吐纳', traditional: '呼吸吐納', icon: 'cloud-outline' },
} as const satisfies Record<string, { label: string; traditional: string; icon: IconName }>;

export type AdviceCategory = keyof typeof ADVICE_CATEGORIES;

/** What a title speaks of; the first that fits counts, so breathing before the meal it helps. */
const CATEGORY_WORDS: readonly [AdviceCategory, RegExp][] = [
  ['breath', /呼吸|吐纳|六字诀|调息|周天|纳气|闭气|胎息|练呼/],
  ['diet', /饮食|飲食|三餐|早餐|午餐|晚餐|食疗|食材|药膳|药粥|食养|性味|忌口|[膳汤茶粥]/],
  ['acupoint', /穴位|按摩|艾灸|按揉|推拿|外治|经络|经脉|理疗|刮痧|拔罐|五输|原穴|络穴|郄穴|背俞|募穴|奇穴/],
  [
    'exercise',
    /运动|功法|锻炼|八段锦|瑜伽|太极|武术|武術|导引|站桩|五禽戏|易筋经|形意|八卦掌|拳术|器械|基本功/,
  ],
  [
    'lifestyle',
    /起居|作息|睡眠|生活|泡脚|居住|环境|香薰|穿搭|衣着|穿着|服饰|香囊|方位|植物|温湿度|房事|劳逸|盥洗|沐浴|卧具/,
  ],
  ['emotion', /情志|情绪|心态|音乐|疗愈|静心|冥想|阅读|书单|书画|园艺|旅行|五音|七情|相胜|修心/],
];

export const pickAdviceCategory = (title: string): AdviceCategory | undefined =>
  CATEGORY_WORDS.find(([, words]) => words.test(title))?.[0];

/** For titles of no category: these words reach further than those above. */
const ICON_WORDS: readonly [AdviceCategory, RegExp][] = [
  ['diet', /[饮食膳汤茶粥]/],
  ['acupoint', /穴位|按摩|艾灸|按揉|推拿|经络/],
  ['breath', /呼吸|吐纳|六字诀/],
  ['exercise', /运动|功法|锻炼|八段锦|瑜伽|太极|武术|散步/],
  ['lifestyle', /起居|作息|睡眠|生活|泡脚/],
  ['emotion', /情志|情绪|心态|心情|音乐/],
];

export function pickAdviceIcon(title: string): IconName {
  const category = ICON_WORDS.find(([, words]) => words.test(title))?.[0];
  return category ? ADVICE_CATEGORIES[category].icon : 'leaf-outline';
}

/** What is folded into one line until someone opens it. */
export type AdviceGroup = {
  key: string;
  label: string;
  icon: IconName;
  cards: readonly AdviceCard[];
  blocks: readonly RichBlock[];
};

/** Puts cards and blocks of one kind together. A card of no kind stands for itself, after the others. */
export function groupAdvice(cards: readonly AdviceCard[], blocks: readonly RichBlock[]): AdviceGroup[] {
  const kinds = Object.entries(ADVICE_CATEGORIES).map(([key, { label, traditional, icon }]) => ({
    key,
    // An answer in traditional characters names its kinds in them.
    label: cards.some(({ title }) => title === traditional) ? traditional : label,
    icon,
    cards: cards.filter(({ title }) => pickAdviceCategory(title) === key),
    blocks: blocks.filter((block) => categoryOf(block) === key),
  }));
  const others = cards
    .filter(({ title }) => !pickAdviceCategory(title))
    .map((card, index) => ({
      key: `custom-${index}`,
      label: cleanHeading(card.title),
      icon: pickAdviceIcon(card.title),
      cards: [card],
      blocks: [],
    }));
  return [...kinds.filter(({ cards }) => cards.length), ...others];
}

const categoryOf = (block: RichBlock) =>
  block.type === 'image' || block.type === 'acupoint' || block.type === 'video' || block.type === 'product'
    ? block.category
    : undefined;

/** The beginning of a text without its marks, in one line. */
export function plainSummary(text: string, most = 34): string {
  const plain = text
    .replaceAll('|', ' ')
    .replace(/[#*`>-]/g, '')
    .replace(/\s+/g, ' ')
    .trim();
  return plain.length > most ? `${plain.slice(0, most)}…` : plain;
}

/** What a closed group says of itself. */
export const adviceSummaryOf = ({ label, cards }: AdviceGroup): string =>
  cards
    .map(({ title }) => title)
    .filter((title) => title !== label)
    .join(' | ') || plainSummary(cards[0].body);
