import type { Emotion } from '../../model/metrics';
import type { FiveElement } from '@/almanac/fiveElements';
import { clamp } from '../../model/scale';

/** The colours of the report's charts, on warm paper. */
export const CH = {
  ink: '#3A2F28',
  sub: '#7A6A58',
  mute: '#A79784',
  line: '#E6DDCC',
  hair: '#EFE8DB',
  wash: '#FBF7EF',
  paper: '#FFFFFF',
  brand: '#286096',
  teal: '#0E8F8C',
  gold: '#C9A227',
  red: '#B23A2E',
  wuxing: { 木: '#4C8C6F', 火: '#C0563E', 土: '#C9A227', 金: '#A89671', 水: '#3E5A78' },
  wuzhi: { 怒: '#3E7F6B', 喜: '#C0392B', 思: '#C49A26', 忧: '#71889E', 恐: '#3A4A5E' },
} as const satisfies Record<string, string | Record<FiveElement, string> | Record<Emotion, string>>;

const channelsOf = (color: string) => {
  const digits = color.slice(1);
  const pairs = digits.length === 3 ? [...digits].map((digit) => digit + digit) : digits.match(/../g)!;
  return pairs.map((pair) => parseInt(pair, 16));
};

const colorOf = (channels: readonly number[]) =>
  `#${channels.map((channel) => clamp(Math.round(channel), 0, 255).toString(16).padStart(2, '0')).join('')}`;

/** Towards white, which `t` = 1 reaches. */
export const lighten = (color: string, t: number) =>
  colorOf(channelsOf(color).map((channel) => channel + (255 - channel) * t));

/** Towards black, which `t` = 1 reaches. */
export const darken = (color: string, t: number) =>
  colorOf(channelsOf(color).map((channel) => channel * (1 - t)));

/** Where the colour itself stands between its tints and its shades. */
const FULL = 0.7;

/** The report's bright colours, dark enough for type in them or on them. */
export const legible = (color: string) => darken(color, 0.25);

/** `n` shades from a light tint over the colour itself to a darker one. */
export const ramp = (color: string, n = 5) =>
  Array.from({ length: n }, (_, i) => {
    const place = n > 1 ? i / (n - 1) : 1;
    return place <= FULL
      ? lighten(color, 0.8 * (1 - place / FULL))
      : darken(color, ((place - FULL) / (1 - FULL)) * 0.2);
  });
