import { Dimensions, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { VARIANT } from '@/core/config/variant';

import { buildDeviceProfile, classifySizeClass } from './deviceProfile';

/** The window width at which the scale is 1. */
export const BASE_W = 412;
/** The widest column of content. */
export const CONTENT_MAX_W = 600;
/** The largest system font scale that texts follow. */
export const MAX_FONT_SCALE = 1.35;

const atStart = Dimensions.get('window');
/** How much larger type is where people stand before the screen instead of holding it, and it has room for that. */
export const REACH = VARIANT === 'viroza' && atStart.width >= 840 && atStart.height >= 900 ? 1.5 : 1;

/** How much larger a call is where a hand leaves the wheel for it and an eye the road. */
export const AT_WHEEL = VARIANT === 'auto' ? 1.5 : 1;

const clamp = (value: number, min: number, max: number) => Math.min(max, Math.max(min, value));

/** A design size at the screen's scale; without one it is used as it stands, as beside `T`. */
export const rs = (size: number, scale?: number) => (scale === undefined ? size : Math.round(size * scale));

/** A scale moderated by the factor: for type and gaps, which should grow less than pictures. */
export const ms = (size: number, scale: number, factor = 0.5) =>
  Math.round(size + size * (scale - 1) * factor);

export const clampFontScale = (fontScale?: number) => clamp(fontScale || 1, 0.85, MAX_FONT_SCALE);

const COLUMNS: Record<string, number | undefined> = { large: 3, expanded: 2 };
export const columnsFor = (sizeClass: string) => COLUMNS[sizeClass] ?? 1;

/** The window as a layout needs it: a centred column, a scale, a size class. */
export function useResponsive() {
  const { width, height, fontScale } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const contentW = Math.min(width, CONTENT_MAX_W);
  const swDp = Math.min(width, height);
  const sizeClass = classifySizeClass(swDp);
  return {
    width,
    height,
    insets,
    contentW,
    /** The side margin that centres the column. */
    gutter: Math.max(0, (width - contentW) / 2),
    scale: clamp(contentW / BASE_W, 0.78, 1.25),
    usableH: height - insets.top - insets.bottom,
    /** The height of a background that reaches under the system's bars. */
    fullBleedH: Math.max(height, Dimensions.get('screen').height) + 4,
    swDp,
    sizeClass,
    formFactor: buildDeviceProfile({ widthDp: width, heightDp: height }).formFactor,
    orientation: height >= width ? ('portrait' as const) : ('landscape' as const),
    isWide: sizeClass === 'expanded' || sizeClass === 'large',
    isCompact: sizeClass === 'compact',
    fontScaleSafe: clampFontScale(fontScale),
    columns: columnsFor(sizeClass),
  };
}
export type ResponsiveMetrics = ReturnType<typeof useResponsive>;
