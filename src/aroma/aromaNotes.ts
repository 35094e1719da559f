import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { AromaNote } from './aromaRecords';

export const NOTES: readonly AromaNote[] = ['top', 'middle', 'base'];

export const AROMA_NOTE_LABELS = zh({ top: '前调', middle: '中调', base: '后调' } satisfies Record<
  AromaNote,
  string
>);

export const AROMA_NOTE_HINTS = zh({
  top: '最先绽放，清扬醒脑',
  middle: '香之主体，调和脏腑',
  base: '沉稳定香，绵延收尾',
} satisfies Record<AromaNote, string>);

/** Some languages have a word of its own for one. */
export const dropsOf = (t: (text: string) => string, n: number): string =>
  n === 1 ? t('1 滴') : tpl(t, '{n} 滴', { n });
