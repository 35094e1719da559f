import { zh } from '@/i18n/zh';

import { isThemeKey, THEME_PALETTES, type Palette } from './palettes';

export type SkinKey = 'brand' | 'wood' | 'fire' | 'earth' | 'metal' | 'water';

const CARD_TONES = ['peach', 'mint', 'lavender', 'sky', 'dawn', 'gold'] as const;
export type CardTone = (typeof CARD_TONES)[number];

/** One colour skin: the brand's own, or one of the five elements. */
export type WuxingSkin = {
  key: SkinKey;
  name: string;
  element: string;
  desc: string;
  primary: string;
  /** A pale tint of the accent; the border colour of the light themes. */
  soft: string;
  /** The second is the page background of the light themes. */
  grad: readonly [string, string, string];
  /** The diagonal gradient and the dots that the skin picker shows. */
  hero: readonly [string, string, string, string];
  swatches: readonly [string, string, string];
  cardTones: readonly CardTone[];
};

const tonesFrom = (first: CardTone): CardTone[] => {
  const start = CARD_TONES.indexOf(first);
  return [...CARD_TONES.slice(start), ...CARD_TONES.slice(0, start)];
};

export const WUXING_SKINS: Record<SkinKey, WuxingSkin> = {
  brand: {
    key: 'brand',
    name: zh('紫气东来'),
    element: '本',
    desc: zh('澄岚品牌色 · 沉静内敛'),
    primary: '#7853FD',
    soft: '#F1EDFE',
    grad: ['#F7F5FF', '#F4F2FF', '#FBFAFF'],
    hero: ['#AB9AEA', '#CCC1F1', '#EDE9FE', '#ECE3FF'],
    swatches: ['#7853FD', '#C3B2FF', '#F1EDFE'],
    cardTones: tonesFrom('peach'),
  },
  wood: {
    key: 'wood',
    name: zh('木 · 青生'),
    element: '木',
    desc: zh('生发条达 · 春气之青'),
    primary: '#2E9E7B',
    soft: '#E9F9F1',
    grad: ['#EFFAF4', '#E8F6EF', '#F7FCF9'],
    hero: ['#6FB79A', '#A9DCC7', '#E6F7EF', '#F1FBF7'],
    swatches: ['#2E9E7B', '#7FD3B4', '#E9F9F1'],
    cardTones: tonesFrom('mint'),
  },
  fire: {
    key: 'fire',
    name: zh('火 · 丹曦'),
    element: '火',
    desc: zh('温煦明亮 · 夏气之赤'),
    primary: '#D2604A',
    soft: '#FFF1EC',
    grad: ['#FFF3EE', '#FFECE6', '#FFF9F5'],
    hero: ['#D08D77', '#EFC4B5', '#FDEEE7', '#FEF4EF'],
    swatches: ['#D2604A', '#F0A08C', '#FFF1EC'],
    cardTones: tonesFrom('peach'),
  },
  earth: {
    key: 'earth',
    name: zh('土 · 厚载'),
    element: '土',
    desc: zh('敦厚承载 · 长夏之黄'),
    primary: '#B08432',
    soft: '#FFF6E3',
    grad: ['#FFF9EC', '#FBF3E2', '#FEFBF4'],
    hero: ['#BC9A61', '#E2CFA6', '#FBF1DC', '#FDF7EC'],
    swatches: ['#B08432', '#DCC08A', '#FFF6E3'],
    cardTones: tonesFrom('gold'),
  },
  metal: {
    key: 'metal',
    name: zh('金 · 素商'),
    element: '金',
    desc: zh('收敛清肃 · 秋气之白'),
    primary: '#7C8598',
    soft: '#F2F4F8',
    grad: ['#F6F7FA', '#EFF1F6', '#FBFBFD'],
    hero: ['#98A0B0', '#C8CFD9', '#F0F3F7', '#F7F9FB'],
    swatches: ['#7C8598', '#BFC6D2', '#F2F4F8'],
    cardTones: tonesFrom('sky'),
  },
  water: {
    key: 'water',
    name: zh('水 · 玄渊'),
    element: '水',
    desc: zh('藏蓄深邃 · 冬气之黑'),
    primary: '#3F6FD8',
    soft: '#EAF1FE',
    grad: ['#F0F5FF', '#E9F0FB', '#F8FAFF'],
    hero: ['#7592D2', '#AFC4E9', '#E8F0FB', '#EEF4FC'],
    swatches: ['#3F6FD8', '#9DB8EE', '#EAF1FE'],
    cardTones: tonesFrom('lavender'),
  },
};

/** The order of the skin picker. */
export const WUXING_ORDER: readonly SkinKey[] = ['brand', 'wood', 'fire', 'earth', 'metal', 'water'];

/** The skin of a stored key; the brand's own for anything unknown. */
export const skinOf = (key?: string): WuxingSkin =>
  key && Object.hasOwn(WUXING_SKINS, key) ? WUXING_SKINS[key as SkinKey] : WUXING_SKINS.brand;

type Rgb = [red: number, green: number, blue: number];

function rgbOf(color: string): Rgb | undefined {
  const digits = color.replace('#', '');
  const value = parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits, 16);
  return Number.isNaN(value) ? undefined : [(value >> 16) & 255, (value >> 8) & 255, value & 255];
}

export const hexToRgba = (color: string, alpha: number) =>
  `rgba(${(rgbOf(color) ?? [0, 0, 0]).join(',')},${alpha})`;

const hexOf = (rgb: readonly number[]) =>
  `#${rgb.map((channel) => Math.round(Math.min(255, channel)).toString(16).padStart(2, '0')).join('')}`;

function shade(color: string, factor: number): string {
  const rgb = rgbOf(color);
  return rgb ? hexOf(rgb.map((channel) => channel * factor)) : color;
}

/** Mixes two colours of hex digits: `weight` is the share of the second. */
export function blendHex(a: string, b: string, weight: number): string {
  const to = rgbOf(b)!;
  return hexOf(rgbOf(a)!.map((channel, i) => channel * (1 - weight) + to[i] * weight));
}

/** How much light of each channel the eye sees. */
const SEEN = [0.2126, 0.7152, 0.0722];
/** As light as an ink may be that stands 4.5 to 1 on a light page with a wash of the accent. */
const LIGHTEST_INK = 0.108;
/** As light as a ground may be on which white words do so. */
const LIGHTEST_FILL = 0.178;
/** As dark as an ink may be that does so on a dark card with such a wash. */
const DARKEST_INK = 0.32;
const GAMMA = 2.2;

/** A colour in the nearest shade in which small type can be read: by day on a light ground, by night on a dark one. */
export function inkOf(color: string, isDark = false): string {
  if (!isDark) return darken(color, LIGHTEST_INK);
  const light = lightOf(color);
  return light && light < DARKEST_INK ? lighten(color, (DARKEST_INK - light) / (1 - light)) : color;
}

const lightOf = (color: string) =>
  rgbOf(color)?.reduce((sum, channel, i) => sum + SEEN[i] * (channel / 255) ** GAMMA, 0);

/** No lighter than that. */
function darken(color: string, lightest: number): string {
  const light = lightOf(color);
  return light && light > lightest ? shade(color, (lightest / light) ** (1 / GAMMA)) : color;
}

/** With this share of white light. */
function lighten(color: string, share: number): string {
  const rgb = rgbOf(color)!.map((channel) => {
    const light = (channel / 255) ** GAMMA;
    return 255 * (light + (1 - light) * share) ** (1 / GAMMA);
  });
  return hexOf(rgb);
}

/** A theme coloured by a skin: what `useSettings().palette` holds. */
export function paletteForSkin(skin: WuxingSkin, theme: string): Palette {
  const base = THEME_PALETTES[isThemeKey(theme) ? theme : 'purple'];
  const accent = { ...base, primary: skin.primary };
  return theme === 'dark'
    ? { ...accent, primaryDeep: shade(skin.primary, 1.28), primaryLight: hexToRgba(skin.primary, 0.2) }
    : {
        ...accent,
        primaryDeep: shade(skin.primary, 0.84),
        primaryLight: hexToRgba(skin.primary, 0.1),
        bg: skin.grad[1],
        border: skin.soft,
      };
}

/** A colour in the nearest shade that can lie below white words. */
export const fillOf = (color: string) => darken(color, LIGHTEST_FILL);

/** An accent as a surface: two such shades. */
export function accentFillOf(accent: string) {
  const fill = fillOf(shade(accent, 0.95));
  return [fill, shade(fill, 0.82)] as const;
}
