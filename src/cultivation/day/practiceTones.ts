import type { IconName } from '@/core/screen/Icon';

type Tone = { day: string; night: string };

const LAVENDER: Tone = { day: '#6F5BD6', night: '#B3A4FF' };

/** The colour of each kind of practice, on a light card and on a dark one. */
const TONES: Readonly<Record<string, Tone>> = {
  饮食搭配: { day: '#C2602F', night: '#F0A27E' },
  生活起居: { day: '#3F6FD8', night: '#8FB0FF' },
  情志修养: { day: '#C2588C', night: '#F29AC4' },
  武术导引: { day: '#1F8262', night: '#6FD3B2' },
  呼吸吐纳: { day: '#94682A', night: '#E3BE7C' },
};

export const practiceToneOf = (taskType: string | undefined, isDark: boolean): string =>
  (TONES[taskType ?? ''] ?? LAVENDER)[isDark ? 'night' : 'day'];

const ICONS: Readonly<Record<string, IconName>> = {
  养生茶饮: 'cafe-outline',
  呼吸导引: 'leaf-outline',
  穴位按揉: 'hand-left-outline',
  穿搭指南: 'shirt-outline',
  音乐疗法: 'musical-notes-outline',
};

export const practiceIconOf = (taskType?: string): IconName => ICONS[taskType ?? ''] ?? 'sparkles';
