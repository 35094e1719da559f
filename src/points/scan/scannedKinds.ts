import { zh } from '@/i18n/zh';

/** What the scanner knows things by, with the points that a new one brings. */
export const SCANNED_KINDS = zh({
  plant: { title: '花草树木', icon: 'leaf', color: '#22A06B', points: 5 },
  animal: { title: '动物鸟儿', icon: 'paw', color: '#F79009', points: 8 },
  object: { title: '物体物品', icon: 'cube', color: '#0EA5E9', points: 3 },
  food: { title: '美食佳肴', icon: 'utensils', color: '#F43F5E', points: 4 },
});

export type ScannedKind = keyof typeof SCANNED_KINDS;

/** For the first thing of a day, beside its own. */
export const FIRST_SCAN_POINTS = 10;
