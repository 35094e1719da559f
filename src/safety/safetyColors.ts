import { T } from '@/core/theme/tokens';

/** The safety pages look the same in every skin, as a seal does. By night they are as dark as all others. */
export const SAFETY_COLORS = {
  primary: T.gold,
  primaryDeep: T.goldDeep,
  primaryLight: 'rgba(121, 84, 255, 0.10)',
  bg: '#F7F5FF',
  card: '#FFFFFF',
  border: '#E8E4F4',
  safe: '#2E9D63',
  warning: '#C97A14',
  danger: '#D9483F',
  text: '#1D1B33',
  sub: '#6B6880',
  dim: '#8D89A3',
};

/** What a state is worth. */
export type SafetyTone = 'safe' | 'primary' | 'warning' | 'danger';
