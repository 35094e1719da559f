import type { ScreenPath } from '@/core/navigation/screens';
import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

/** A way into a feature, from the row above the composer. */
export type QuickFeatureTag = {
  id: number;
  text: string;
  icon: IconName;
  glyph?: 'taiji';
  /** Without one the conversation opens the feature. */
  route?: ScreenPath;
  params?: Record<string, string>;
  /** Elders see the few that they need. */
  isExtra?: true;
};

export const QUICK_FEATURE_TAGS: readonly QuickFeatureTag[] = zh([
  { id: 1, text: 'AI探询', icon: 'sparkles-outline' },
  {
    id: 6,
    text: '实时体征',
    icon: 'pulse-outline',
    route: '/life-archive',
    params: { subTab: 'person', anchor: 'vitals' },
  },
  {
    id: 2,
    text: '五行气质',
    icon: 'aperture-outline',
    glyph: 'taiji',
    route: '/five-elements-temperament',
    isExtra: true,
  },
  { id: 3, text: 'radu', icon: 'scan-outline', route: '/viroza' },
  { id: 4, text: '今日运气', icon: 'star-outline', route: '/luck', isExtra: true },
  { id: 5, text: '天生气质', icon: 'person-outline', route: '/innate', isExtra: true },
  { id: 7, text: '音乐疗愈', icon: 'musical-notes-outline', route: '/healing-music' },
  { id: 8, text: '芳香疗愈', icon: 'flower-outline', route: '/aroma', isExtra: true },
  { id: 9, text: '同频广场', icon: 'radio-outline', route: '/heart-square', isExtra: true },
]);
