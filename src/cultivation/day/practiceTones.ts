import { entryIn } from '@/almanac/entryIn';
import type { IconName } from '@/core/screen/Icon';

/** Deep enough to be read on a light card, and light enough on a dark one. */
const SOFT_TONES = {
  peach: { day: '#C2602F', night: '#F0A27E' },
  sky: { day: '#3F6FD8', night: '#8FB0FF' },
  dawn: { day: '#C2588C', night: '#F29AC4' },
  mint: { day: '#1F8262', night: '#6FD3B2' },
  lavender: { day: '#6F5BD6', night: '#B3A4FF' },
  gold: { day: '#94682A', night: '#E3BE7C' },
};

/** Each kind of practice has its colour; all others share one. */
const PRACTICE_TONE: Readonly<Record<string, keyof typeof SOFT_TONES>> = {
  饮食搭配: 'peach',
  生活起居: 'sky',
  情志修养: 'dawn',
  武术导引: 'mint',
  外治调理: 'lavender',
  呼吸吐纳: 'gold',
};

export const practiceToneOf = (taskType: string | undefined, isDark: boolean): string =>
  SOFT_TONES[entryIn(PRACTICE_TONE, taskType) ?? 'lavender'][isDark ? 'night' : 'day'];

const ICONS: Readonly<Record<string, IconName>> = {
  养生茶饮: 'cafe-outline',
  呼吸导引: 'leaf-outline',
  穴位按揉: 'hand-left-outline',
  穿搭指南: 'shirt-outline',
  音乐疗法: 'musical-notes-outline',
};

export const practiceIconOf = (taskType?: string): IconName => entryIn(ICONS, taskType) ?? 'sparkles';
