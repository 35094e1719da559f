import type { ColorBand, SleepLevel } from '../model/reportDoc';

/** The colours of the printed report and of its native view. */
export const P = {
  brand: '#286096',
  brandDeep: '#1d4a75',
  teal: '#08979c',
  ink: '#252525',
  sub: '#5a5a5a',
  tick: '#727171',
  head: '#dbe8f2',
  line: '#b7cddf',
  hair: '#e5e5e5',
  paper: '#ffffff',
  wash: '#f4f8fb',
  mute: '#9aa4ae',
  gaugeSoft: '#58c9e0',
  gaugeLight: '#96d3bd',
  gaugeGreen: '#0d9344',
  orange: '#f7931d',
  red: '#ee1d23',
  sleep: ['#49a74e', '#f4b14b', '#f2921b', '#e54533'],
  risk4: ['#66be74', '#fbc14e', '#ff9800', '#d34543'],
  risk3: ['#0d9344', '#f7931d', '#ee1d23'],
  dim: '#9aa4ae',
  ok: '#0d9344',
} as const;

const bandsOf = (ends: readonly number[], colors: readonly string[]): readonly ColorBand[] =>
  ends.map((to, i) => ({ to, color: colors[i] }));

/** Of the insomnia score, 0 to 28. */
export const BANDS_SLEEP = bandsOf([25, 50, 75, 100], P.sleep);
/** Of a disease risk. */
export const BANDS_RISK4 = bandsOf([25, 50, 75, 100], P.risk4);
/** Of a heart-rhythm risk. */
export const BANDS_RISK3 = bandsOf([25, 50, 100], P.risk3);

export const SLEEP_LEVELS: readonly SleepLevel[] = [
  { label: '正常', range: '0-7分', color: P.sleep[0] },
  { label: '轻度失眠', range: '8-14分', color: P.sleep[1] },
  { label: '中度失眠', range: '15-21分', color: P.sleep[2] },
  { label: '重度失眠', range: '22-28分', color: P.sleep[3] },
];
