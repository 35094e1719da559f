import { entryIn } from '@/almanac/entryIn';
import type { FiveElement } from '@/almanac/fiveElements';

/** How the text that goes with a card ends. */
export const ELEMENT_SIGNOFF: Readonly<Record<FiveElement, string>> = {
  木: '你是哪种命息？',
  火: '今日宜晒太阳。',
  土: '一起接接地气。',
  金: '锋芒，是我温柔的铠甲。',
  水: '你猜我在想什么？',
};

type Told = { code: string; name: string; title: string; verse?: string | null; element: string };

/** A verse written on one line. */
export const onOneLine = (verse?: string | null): string => (verse ?? '').replaceAll('\n', '，');

/** What somebody writes beside their card. Friends read it, so it stays in the app's own language. */
export function buildTemperamentCaption({ code, name, title, verse, element }: Told): string {
  const ending = entryIn(ELEMENT_SIGNOFF, element) ?? ELEMENT_SIGNOFF.木;
  return `我是${code}·${name}，${title}，${onOneLine(verse)}。${ending} #澄岚五行 #命息`;
}
