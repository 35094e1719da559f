import type { Palette } from '@/core/theme/palettes';

/** Fixed light and dark backgrounds that screens ask for by habit; they get the theme's own instead. */
const PAGE_COLORS = new Set([
  '#f5f3ff',
  '#f7f6fb',
  '#fafafc',
  '#f3eeff',
  '#e8e1f5',
  '#f6f4fd',
  '#0d1026',
  '#0d0d12',
]);

export function pageColorOf(wish: unknown, palette: Palette): string {
  if (typeof wish !== 'string' || !wish || wish.startsWith('var(')) return palette.bg;
  const color = wish.toLowerCase();
  if (color === '#ffffff') return palette.card;
  return PAGE_COLORS.has(color) ? palette.bg : wish;
}
