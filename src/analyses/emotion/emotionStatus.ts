/*
 * Maps each status to a word, a tone and an icon. The tone is a palette key, not a colour, so it
 * follows the palette in use.
 */
import type { IconName } from '@/core/screen/Icon';
import type { Palette } from '@/core/theme/palettes';
import { zh } from '@/i18n/zh';

import type { EmotionStatus } from './emotionRecords';

export const EMOTION_STATUSES: Record<EmotionStatus, { word: string; tone: keyof Palette; icon: IconName }> =
  {
    balanced: { word: zh('平和'), tone: 'safe', icon: 'checkmark-circle-outline' },
    excess: { word: zh('偏亢'), tone: 'danger', icon: 'arrow-up-circle-outline' },
    deficient: { word: zh('不足'), tone: 'warning', icon: 'arrow-down-circle-outline' },
  };
