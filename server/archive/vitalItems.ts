import { BANDS, bandsFor, type VitalBand, type Bands } from '@/hearing/danger/vitalBands';

/** A measured value as a report tells it. */
export interface VitalItem {
  key: string;
  name: string;
  /** Of Font Awesome 6. */
  icon: string;
  value: string;
  unit: string;
  level: 'normal' | 'warning' | 'abnormal';
  levelText: string;
  ref: string;
  desc: string;
  /** What to do at once, where it cannot wait until tomorrow. */
  urgent?: string;
  /** `percent` is the place on a bar of segments, which are as wide as their percent say. */
  gauge: { percent: number; segments: { color: string; width: number }[] };
}

export interface Vital extends Pick<VitalItem, 'key' | 'name' | 'icon' | 'unit' | 'ref' | 'desc'> {
  decimals: number;
  /** What a sensor can have read; anything else is a fault. */
  valid: readonly [number, number];
  bands: Bands;
}

export const VITALS = {
  heartRate: {
    key: 'heart_rate',
    name: '心率',
    icon: 'heart-pulse',
    unit: 'bpm',
    ref: '安静时 60–100 bpm，睡着时可低到 50',
    desc: '心率是心脏每分钟跳动的次数，安静时平稳为佳。',
    decimals: 0,
    valid: [30, 220],
    bands: BANDS.heartRate,
  },
  bloodOxygen: {
    key: 'spo2',
    name: '血氧饱和度',
    icon: 'lungs',
    unit: '%',
    ref: '95–100%',
    desc: '血氧反映血液携带氧气的能力，手凉或佩戴松动时读数会偏低。',
    decimals: 0,
    valid: [70, 100],
    bands: BANDS.bloodOxygen,
  },
  hrv: {
    key: 'hrv',
    name: '心率变异性',
    icon: 'wave-square',
    unit: 'ms',
    ref: '20–120 ms',
    desc: '两次心跳之间的细微差别，越从容，变化越丰富。与自己的平日相比最有意义。',
    decimals: 0,
    valid: [3, 400],
    bands: BANDS.hrv,
  },
  stress: {
    key: 'stress',
    name: '压力指数',
    icon: 'brain',
    unit: '',
    ref: '1–60',
    desc: '由心率变异性推得，数值越高，身心越紧。',
    decimals: 0,
    valid: [1, 100],
    bands: BANDS.stress,
  },
  temperature: {
    key: 'body_temperature',
    name: '体温',
    icon: 'temperature-half',
    unit: '℃',
    ref: '36.0–37.2 ℃',
    desc: '戒指读到的是手指的体温，会随环境冷暖变化。',
    decimals: 1,
    valid: [30, 43],
    bands: BANDS.temperature,
  },
  sleep: {
    key: 'sleep',
    name: '睡眠',
    icon: 'moon',
    unit: '小时',
    ref: '7–9 小时',
    desc: '从入睡到醒来的时长，由戒指整夜的记录得出。',
    decimals: 1,
    valid: [0.5, 24],
    bands: BANDS.sleep,
  },
} as const satisfies Record<string, Vital>;

export type VitalMetric = keyof typeof VITALS;

export const isVitalMetric = (metric: unknown): metric is VitalMetric =>
  typeof metric === 'string' && Object.hasOwn(VITALS, metric);

const LEVELS: Record<VitalBand[1], VitalItem['level']> = {
  过低: 'abnormal',
  偏低: 'warning',
  正常: 'normal',
  偏高: 'warning',
  过高: 'abnormal',
};
const [BLUE, GREEN, AMBER] = ['#4F8EF5', '#34C77B', '#F5B83D'];

export type Described = {
  item: VitalItem;
  /** What to do about it now. */
  advice: string;
};

/** `traits` are those of whoever it was measured of. */
export const describeVital = (
  metric: VitalMetric,
  measured: number,
  traits: readonly string[] = [],
): Described => describeReading(VITALS[metric], measured, traits);

export function describeReading(vital: Vital, measured: number, traits: readonly string[] = []): Described {
  const { decimals, valid, bands, ...told } = vital;
  const value = Number(measured.toFixed(decimals));
  const theirs = bandsFor(bands, traits);
  const [, levelText, advice, isPressing] = theirs.find(([below]) => value < below)!;
  return {
    item: {
      ...told,
      value: String(value),
      level: LEVELS[levelText],
      levelText,
      ...(isPressing && { urgent: advice }),
      gauge: gaugeOf(value, theirs, valid),
    },
    advice,
  };
}

/** The bar shows what can be lived with, with some room on either side. */
function gaugeOf(value: number, bands: readonly VitalBand[], valid: Vital['valid']): VitalItem['gauge'] {
  const spanOf = (isIn: (band: VitalBand) => boolean): readonly [number, number] => {
    const [first, last] = [bands.findIndex(isIn), bands.findLastIndex(isIn)];
    return [bands[first - 1]?.[0] ?? valid[0], Math.min(bands[last][0], valid[1])];
  };
  const tolerable = spanOf(([, is]) => LEVELS[is] !== 'abnormal');
  const room = (tolerable[1] - tolerable[0]) * 0.2;
  const [from, to] = [Math.max(valid[0], tolerable[0] - room), Math.min(valid[1], tolerable[1] + room)];
  const percentOf = (mark: number) =>
    Math.round(((Math.min(to, Math.max(from, mark)) - from) / (to - from)) * 100);
  const [low, high] = spanOf(([, is]) => is === '正常').map(percentOf);
  const segments = [
    { color: BLUE, width: low },
    { color: GREEN, width: high - low },
    { color: AMBER, width: 100 - high },
  ].filter(({ width }) => width > 0);
  return { percent: percentOf(value), segments };
}
