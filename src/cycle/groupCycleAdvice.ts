/*
 * Sorts pieces of advice under headings by the words found in them. Each text lands in exactly one
 * group, and groups that stay empty are dropped.
 */
import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

type AdviceGroup = { title: string; icon: IconName; items: string[] };

/** The first row that has a word of the advice takes it. The words are the service's own, before translation. */
const ADVICE_CATEGORIES: readonly { title: string; icon: IconName; words: RegExp }[] = [
  { title: zh('饮食调理'), icon: 'restaurant-outline', words: /饮食|食疗|忌口|宜食|汤|茶/ },
  { title: zh('起居作息'), icon: 'bed-outline', words: /起居|作息|睡眠|保暖|泡脚/ },
  { title: zh('情志调摄'), icon: 'happy-outline', words: /情志|情绪|心境|疏肝/ },
  { title: zh('穴位保健'), icon: 'locate-outline', words: /穴位|艾灸|按揉|按摩/ },
  { title: zh('运动导引'), icon: 'body-outline', words: /运动|导引|瑜伽|散步/ },
  { title: zh('禁忌注意'), icon: 'close-circle-outline', words: /禁忌|忌|避免|不宜/ },
  { title: zh('综合建议'), icon: 'bulb-outline', words: /^/ },
];

export function groupCycleAdvice(advice: readonly string[]): AdviceGroup[] {
  // The last pattern matches even an empty text, so a title is found for each one; it has to stay
  // last, or it would take what belongs to the rows after it.
  const titleOf = (text: string) => ADVICE_CATEGORIES.find(({ words }) => words.test(text))?.title;
  // Groups are told apart by title, so two rows with the same title would both list the same
  // advice.
  return ADVICE_CATEGORIES.map(({ title, icon }) => ({
    title,
    icon,
    items: advice.filter((text) => titleOf(text) === title),
  })).filter(({ items }) => items.length > 0);
}
