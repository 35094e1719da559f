/** Stands on every strong colour, by day and by night. */
export const WHITE = '#FFFFFF';
export const BLACK = '#000000';
/** The app's own violet, where no theme and no skin changes it. */
export const BRAND = '#7853FD';

const ELEMENTS = {
  wood: '#4CAF50',
  fire: '#FF6B35',
  earth: '#D4A84B',
  metal: '#C9A96E',
  water: '#4A90D9',
};

/** The fixed "glass" look of the screens that follow neither theme nor skin. Its golds are purples. */
export const T = {
  bg: '#EDE8FF',
  bgGrad: ['#E4E9F6', '#EAE4F2'] as const,
  bgGradMid: '#E7E6F4',
  card: '#FFFFFF',
  cardSoft: 'rgba(255,255,255,0.5)',
  glass: 'rgba(255,255,255,0.72)',
  glassCard: 'rgba(255,255,255,0.55)',
  glassBorder: 'rgba(255,255,255,0.65)',
  inkDeep: '#241535',
  inkDim: '#847B9C',
  gold: '#7954FF',
  goldLight: '#9B7FFF',
  goldDeep: '#5C3DCC',
  textPrimary: '#2B2440',
  textSecondary: '#6E6A8A',
  textMuted: '#9B96B8',
  success: '#4CAF50',
  danger: '#E8615A',
  warning: '#F5A623',
  border: 'rgba(121,84,255,0.12)',
  ...ELEMENTS,
};
export type ThemeTokens = typeof T;

export const ELEMENT_COLORS = {
  木: ELEMENTS.wood,
  火: ELEMENTS.fire,
  土: ELEMENTS.earth,
  金: ELEMENTS.metal,
  水: ELEMENTS.water,
};

/** The thin line of light that marks what is precious: the edge of a dialog, a result, a seal. */
export const GOLD_LINE = '#D9BE86';
