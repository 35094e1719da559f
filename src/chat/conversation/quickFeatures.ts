import type { ScreenPath } from '@/core/navigation/screens';
import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

import type { QuickFeatureId } from './chatMessage';

/** The titles are stored with a conversation and find the feature again: they are never translated there. */
export const QUICK_FEATURES = zh({
  1: { title: 'AI探询', route: '/ai-inquiry' },
  2: { title: '五行气质', route: '/five-elements-temperament' },
  3: { title: 'radu', route: '/viroza' },
  4: { title: '今日运气', route: '/luck' },
  5: { title: '天生气质', route: '/innate' },
} as const satisfies Record<QuickFeatureId, { title: string; route: ScreenPath }>);

export const quickFeatureNamed = (title: string): QuickFeatureId | undefined =>
  ([1, 2, 3, 4, 5] as const).find((id) => QUICK_FEATURES[id].title === title);

/** A way into a feature. Without a route it begins in the conversation. */
export type QuickTag = { id: number; text: string; icon: IconName; route?: ScreenPath; color?: string };

export const QUICK_TAGS: readonly QuickTag[] = zh([
  { id: 1, text: 'AI探询', icon: 'sparkles-outline' },
  { id: 7, text: '微体检', icon: 'pulse-outline', route: '/vital-checkup' },
  { id: 2, text: '五行气质', icon: 'aperture-outline' },
  { id: 4, text: '今日运气', icon: 'star-outline' },
  { id: 5, text: '天生气质', icon: 'person-outline' },
  { id: 8, text: '音乐疗愈', icon: 'musical-notes-outline', route: '/healing-music', color: '#7853FD' },
  { id: 9, text: '芳香疗愈', icon: 'flower-outline', route: '/aroma', color: '#E8618C' },
]);
