/*
 * Gives each status its word and its palette colour; Record makes the compiler demand an entry for
 * every status.
 */
import type { Palette } from '@/core/theme/palettes';
import { zh } from '@/i18n/zh';

import type { MeridianStatus } from './meridianRecords';

export const MERIDIAN_STATUS_WORDS: Record<MeridianStatus, string> = zh({
  high: '偏盛',
  normal: '正常',
  low: '偏弱',
});

export const MERIDIAN_STATUS_COLORS: Record<MeridianStatus, keyof Palette> = {
  high: 'danger',
  normal: 'safe',
  low: 'warning',
};
