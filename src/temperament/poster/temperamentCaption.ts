import { entryIn } from '@/almanac/entryIn';
import type { FiveElement } from '@/almanac/fiveElements';
import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { codeBelowTitle } from '@/persona/typeCaption';

/** How the text that goes with a card ends. */
export const ELEMENT_SIGNOFF: Readonly<Record<FiveElement, string>> = zh({
  木: '你是哪种命息？',
  火: '今日宜晒太阳。',
  土: '一起接接地气。',
  金: '锋芒，是我温柔的铠甲。',
  水: '你猜我在想什么？',
});

type Told = { code: string; name: string; title: string; verse?: string | null; element: string };

/** A verse written on one line. */
export const onOneLine = (t: Translate, verse?: string | null): string =>
  t(verse ?? '').replaceAll('\n', t('，'));

/** What somebody writes beside their card, in the language in which they read. */
export function buildTemperamentCaption({ code, name, title, verse, element }: Told, t: Translate): string {
  return tpl(t, '我是{type}，{title}，{verse}。{ending} #澄岚五行 #命息', {
    type: codeBelowTitle(t, { code, name, title }),
    title: t(title),
    verse: onOneLine(t, verse),
    ending: t(entryIn(ELEMENT_SIGNOFF, element) ?? ELEMENT_SIGNOFF.木),
  });
}
