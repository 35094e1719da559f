import type { ColourFindings } from '@/almanac/askRules';

type Rgb = readonly [red: number, green: number, blue: number];
/** Hue in degrees; saturation and lightness from 0 to 1. */
type Hsl = [hue: number, saturation: number, lightness: number];
type RoundedHsl = { h: number; s: number; l: number };

export interface FaceColourReading {
  source: string;
  color: string;
  luster: string;
  hsl: RoundedHsl;
  findings: Required<Pick<ColourFindings, 'red' | 'yellow' | 'pale' | 'dark' | 'luster'>>;
  summary: string;
}

export interface TongueColourReading {
  source: string;
  /** The body and its coat. */
  zhi: string;
  tai: string;
  hsl: { body: RoundedHsl; coat: RoundedHsl };
  findings: Required<Omit<ColourFindings, 'luster'>>;
  summary: string;
}

/** Components from 0 to 255. */
export function rgbToHsl(red: number, green: number, blue: number): Hsl {
  const [r, g, b] = [red / 255, green / 255, blue / 255];
  const [max, min] = [Math.max(r, g, b), Math.min(r, g, b)];
  const lightness = (max + min) / 2;
  if (max === min) return [0, 0, lightness];
  const d = max - min;
  const saturation = lightness > 0.5 ? d / (2 - max - min) : d / (max + min);
  return [sixthsOf([r, g, b], max, d) * 60, saturation, lightness];
}

/** Where a colour lies on the circle of hues, in sixths from red. */
function sixthsOf([r, g, b]: Rgb, max: number, d: number): number {
  if (max === r) return (g - b) / d + (g < b ? 6 : 0);
  return max === g ? (b - r) / d + 2 : (r - g) / d + 4;
}

const twoDecimals = (value: number) => Math.round(value * 100) / 100;
const rounded = ([h, s, l]: Hsl): RoundedHsl => ({ h: Math.round(h), s: twoDecimals(s), l: twoDecimals(l) });

/** A first reading of a face's average colour. */
export function analyzeFaceColor(red: number, green: number, blue: number): FaceColourReading {
  const hsl = rgbToHsl(red, green, blue);
  const { color, ...seen } = faceColourOf(hsl);
  const shine = Math.min(1, 1.4 * hsl[2]);
  const luster = shine > 0.55 ? '有光泽' : shine > 0.35 ? '光泽尚可' : '少泽欠明';
  return {
    source: '澄岚专属算法·望色v1',
    color,
    luster,
    hsl: rounded(hsl),
    findings: { red: 0, yellow: 0, pale: 0, dark: 0, ...seen, luster: shine },
    summary: `专属算法望色：${color}、${luster}（待大模型合参复核）`,
  };
}

function faceColourOf([h, s, l]: Hsl): { color: string } & ColourFindings {
  if (l < 0.25) return { color: '面色晦暗（偏黑）', dark: 0.8 };
  if (s < 0.18 && l > 0.6) return { color: '面色淡白', pale: 0.8 };
  if (h >= 330 || h < 20) return { color: '面色红赤', red: s > 0.45 ? 0.8 : 0.5 };
  if (h < 55) return s > 0.35 ? { color: '面色萎黄', yellow: 0.7 } : { color: '面色偏黄', yellow: 0.4 };
  if (h >= 90 && h < 170) return { color: '面色偏青', dark: 0.5 };
  return { color: '红黄隐隐·明润含蓄' };
}

/** A first reading of the average colours of a tongue's body and its coat. */
export function analyzeTongueColor(body: Rgb, coat: Rgb): TongueColourReading {
  const [bodyHsl, coatHsl] = [rgbToHsl(...body), rgbToHsl(...coat)];
  const { zhi, ...bodySeen } = tongueBodyOf(bodyHsl);
  const { tai, ...coatSeen } = tongueCoatOf(coatHsl);
  return {
    source: '澄岚专属算法·舌诊v1',
    zhi,
    tai,
    hsl: { body: rounded(bodyHsl), coat: rounded(coatHsl) },
    findings: { red: 0, yellow: 0, pale: 0, dark: 0, purple: 0, ...bodySeen, ...coatSeen },
    summary: `专属算法舌象：${zhi}、${tai}（待大模型合参复核）`,
  };
}

function tongueBodyOf([h, s, l]: Hsl): { zhi: string } & ColourFindings {
  if (s > 0.5 && (h < 15 || h > 340)) return { zhi: '舌质红', red: 0.8 };
  if (l > 0.7 && s < 0.3) return { zhi: '舌质淡白', pale: 0.8 };
  if (h >= 260 && h < 330) return { zhi: '舌质紫暗', purple: 0.7 };
  return { zhi: '舌质淡红' };
}

function tongueCoatOf([h, s, l]: Hsl) {
  const isThick = s > 0.35 && l < 0.6;
  const isYellow = h >= 30 && h < 70 && l > 0.45;
  return {
    tai: `${isThick ? '苔厚腻' : '薄白苔'}${isYellow ? '微黄' : ''}`,
    coatThick: isThick ? 0.7 : 0,
    coatYellow: isYellow ? 0.6 : 0,
  };
}
