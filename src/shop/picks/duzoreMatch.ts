import type { FiveElement } from '@/almanac/fiveElements';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { ShopProduct } from '../shopApi';

/** What the picks are made for. */
export type DuzoreUserState = {
  /** Null as long as nobody knows it. */
  element: FiveElement | null;
  /** The temperament in the service's own words. */
  elementLabel: string | null;
  /** The double-hour: "子时" to "亥时". */
  shichen: string;
  season: string;
};

type DuzoreMatchRule = {
  dimension: 'element' | 'shichen' | 'season';
  when: readonly string[];
  weight: number;
  keywords: readonly string[];
  reason: string;
};

/** Shown as they are, in every language. */
const REASONS = zh({
  element: '与你的先天气质（{v}）同频',
  shichen: '契合你当前时辰（{v}）的作息场景',
  season: '应当前时令（{v}）',
});
const WEIGHTS = { element: 30, shichen: 20, season: 15 };

const rule = (dimension: DuzoreMatchRule['dimension'], when: string, keywords: string): DuzoreMatchRule => ({
  dimension,
  when: when.split(' '),
  keywords: keywords.split(' '),
  weight: WEIGHTS[dimension],
  reason: REASONS[dimension],
});

/** Their order is that of the reasons. */
export const DUZORE_MATCH_RULES: readonly DuzoreMatchRule[] = [
  rule('element', '木', '疏肝 养肝 肝 菊花 玫瑰 明目 花茶 绿色'),
  rule('element', '火', '清心 养心 安神 莲子 苦瓜 降火 静心'),
  rule('element', '土', '健脾 养胃 祛湿 脾胃 山药 小米 薏米 消食'),
  rule('element', '金', '润肺 养肺 润燥 银耳 百合 白萝卜 呼吸道'),
  rule('element', '水', '补肾 养肾 温阳 黑豆 枸杞 泡脚 藏精'),
  rule('shichen', '子时 丑时 寅时 亥时', '助眠 安神 睡眠 睡前 泡脚 夜 入眠'),
  rule('shichen', '卯时 辰时', '晨起 代茶饮 早餐 升阳 清晨 唤醒 早'),
  rule('shichen', '巳时 午时 未时', '养心 清心 午憩 午后 气血 提神 日间'),
  rule('shichen', '申时 酉时 戌时', '静养 补肾 润燥 傍晚 舒缓 黄昏'),
  rule('season', '春', '疏肝 升阳 春季 春 花茶 生发'),
  rule('season', '夏', '清心 祛暑 降火 夏季 夏 解暑'),
  rule('season', '长夏', '健脾 祛湿 脾胃 长夏 化湿'),
  rule('season', '秋', '润肺 润燥 秋季 秋 养阴 滋阴'),
  rule('season', '冬', '补肾 温阳 藏精 冬季 冬 进补'),
];

const TAG_REASON = zh('归类标签含「{v}」');
const TAG_WEIGHT = 15;
const MOST_MERCHANT_WEIGHT = 50;
const MOST_REASONS = 3;

/** All words by which a product may be found. */
function productText({ name, subtitle, category, ...lists }: ShopProduct): string {
  const { tags = [], constitution_tags = [], element_tags = [], scene_tags = [] } = lists;
  const words = [name, subtitle, category].filter(Boolean);
  return [...words, ...tags, ...constitution_tags, ...element_tags, ...scene_tags].join(' ');
}

/** The products that suit a state best, each with its score and the reasons for it. */
export function matchDuzoreProducts(
  products: readonly ShopProduct[],
  state: DuzoreUserState,
  topK = 6,
  t = (text: string) => text,
): ShopProduct[] {
  const active = DUZORE_MATCH_RULES.filter(({ dimension, when }) => when.includes(state[dimension] ?? ''));
  const ranked = products.map((product) => {
    const text = productText(product);
    const matching = active.filter(({ keywords }) => keywords.some((word) => text.includes(word)));
    const { element } = state;
    const isTagged = !!element && !!product.element_tags?.includes(element);
    const reasons = matching.map(({ dimension, reason }) => tpl(t, reason, { v: t(state[dimension]!) }));
    if (isTagged) reasons.push(tpl(t, TAG_REASON, { v: t(element) }));

    const merchant = Math.min(Math.max(Number(product.recommend_score) || 0, 0), MOST_MERCHANT_WEIGHT);
    const score =
      matching.reduce((sum, { weight }) => sum + weight, isTagged ? TAG_WEIGHT : 0) + merchant / 10;
    return {
      ...product,
      match_score: Math.round(score),
      match_reasons: [...new Set(reasons)].slice(0, MOST_REASONS),
    };
  });
  return ranked.sort((a, b) => b.match_score - a.match_score).slice(0, topK);
}
