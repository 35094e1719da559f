import type { FiveElement } from '@/almanac/fiveElements';

/** The merchant console's own colours: light on a dark mirror, whatever the app's theme. */
export const MK = {
  ink: '#07060E',
  ink2: '#0C0A16',
  ink3: '#120E22',
  card: 'rgba(255,255,255,0.055)',
  cardSolid: '#151028',
  line: 'rgba(183,156,255,0.20)',
  lineSoft: 'rgba(255,255,255,0.08)',
  purple: '#B79CFF',
  purpleDeep: '#7B5CFF',
  gold: '#FFD93D',
  goldSoft: 'rgba(255,217,61,0.16)',
  green: '#6FCF97',
  greenSoft: 'rgba(111,207,151,0.14)',
  red: '#FF8A80',
  redSoft: 'rgba(255,138,128,0.14)',
  text: '#EDEDF5',
  sub: 'rgba(237,237,245,0.64)',
  dim: '#85828F',
  white: '#FFFFFF',
} as const;

/** The same for the parts that all of the app shares. */
export const CONSOLE_PALETTE = {
  primary: MK.purple,
  primaryDeep: MK.purple,
  primaryLight: MK.card,
  bg: MK.ink3,
  card: 'rgba(183,156,255,0.12)',
  border: MK.lineSoft,
  text: MK.text,
  sub: MK.sub,
  dim: MK.dim,
  danger: MK.red,
  safe: MK.green,
  warning: MK.gold,
};

export const SHADOW_SOFT = {
  shadowColor: '#000',
  shadowOpacity: 0.35,
  shadowRadius: 18,
  shadowOffset: { width: 0, height: 8 },
  elevation: 8,
};

export const ELEMENT_COLOR: Record<FiveElement, string> = {
  木: '#6FCF97',
  火: '#FF8A80',
  土: '#E8C07D',
  金: '#D7DCE8',
  水: '#7FB2FF',
};
