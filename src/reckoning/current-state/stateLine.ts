import type { LifeOverview } from '@/home/life/lifeOverview';
import type { Treasure } from '@/home/life/treasures';
import { TREASURES } from '@/home/life/treasures';
import { zh } from '@/i18n/zh';

/** Pictures, also those that are yet to come, with what joins and shapes them; digits and flags' letters are none. */
const EMOJI =
  /(?![#*\d\u{1F1E6}-\u{1F1FF}\u{1F3FB}-\u{1F3FF}])\p{Emoji}|(?=\p{Cn})\p{Extended_Pictographic}|[\uFE0F\u200D\u2B00-\u2BFF]/gu;

export const stripEmoji = (text: string): string => text.replace(EMOJI, '').trim();

/** What a sentence such as "宜早睡，忌熬夜。" asks to do and to avoid. */
export function parseYiJi(text: string): { yi: string; ji: string } {
  const plain = stripEmoji(text);
  return {
    // "不宜" warns: what follows it is no advice.
    yi: /(?<!不)宜([\u4E00-\u9FA5]{2,8})/.exec(plain)?.[1] ?? '',
    ji: /忌([\u4E00-\u9FA5]{2,8})/.exec(plain)?.[1] ?? '',
  };
}

/** The first of the lowest; what was not measured is not weak. */
export function weakestDimension(state: LifeOverview['jingQiShen'] | undefined): Treasure {
  const valueOf = (key: Treasure) => state?.[key]?.value ?? 100;
  return TREASURES.reduce((weakest, key) => (valueOf(key) < valueOf(weakest) ? key : weakest));
}

/** For the weakest of the three, when the server names nothing. */
export const CARE_FOR: Record<Treasure, { yi: string; ji: string }> = zh({
  jing: { yi: '早卧养精', ji: '熬夜耗精' },
  qi: { yi: '缓行养气', ji: '过劳伤气' },
  shen: { yi: '静坐养神', ji: '久视伤神' },
});
