import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

/** What the app can read; `device` is its row in the catalogue. */
type Hardware = { name: string; icon: IconName; device: string };

export const HARDWARE: readonly Hardware[] = zh([
  { name: '曜衡智能戒指', icon: 'ellipse-outline', device: 'yaoheng-ring' },
  { name: '穗穗体脂秤', icon: 'scale-outline', device: 'volai-scale' },
]);
