import { entryIn } from '@/almanac/entryIn';
import type { IconName } from '@/core/screen/Icon';

const ICONS: Partial<Record<string, IconName>> = {
  sleep: 'moon-outline',
  meditate: 'flower-outline',
  focus: 'eye-outline',
  soothe: 'leaf-outline',
  energy: 'flame-outline',
  teahouse: 'cafe-outline',
  taiji: 'body-outline',
  calligraphy: 'brush-outline',
  'rain-sleep': 'rainy-outline',
  'morning-qigong': 'sunny-outline',
  nap: 'bed-outline',
  incense: 'book-outline',
  'moon-walk': 'walk-outline',
  'fv-chunjie': 'sparkles-outline',
  'fv-yuanxiao': 'bonfire-outline',
  'fv-duanwu': 'boat-outline',
  'fv-qixi': 'heart-outline',
  'fv-zhongqiu': 'moon-outline',
  'fv-chongyang': 'trail-sign-outline',
  'fv-laba': 'nutrition-outline',
  'fv-chuxi': 'home-outline',
};

export const sceneIcon = (key: string): IconName => entryIn(ICONS, key) ?? 'musical-notes-outline';
