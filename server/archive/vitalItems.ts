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
  /** `percent` is the place on a bar of segments, which are as wide as their percent say. */
  gauge: { percent: number; segments: { color: string; width: number }[] };
}

export interface Vital extends Pick<VitalItem, 'key' | 'name' | 'icon' | 'unit' | 'ref' | 'desc'> {
  decimals: number;
  /** What a sensor can have read; anything else is a fault. */
  valid: readonly [number, number];
  /** Outside the first it is worth a look, outside the second it is abnormal. */
  usual: readonly [number, number];
  tolerable: readonly [number, number];
  /** Below the first and from the second on it cannot wait for a better day. */
  grave?: readonly [number, number];
  /** What does it good when it is low, as it should be, or high. */
  advice: readonly [low: string, usual: string, high: string];
}

export const VITALS = {
  heartRate: {
    key: 'heart_rate',
    name: '心率',
    icon: 'heart-pulse',
    unit: 'bpm',
    ref: '安静时 60–100 bpm',
    desc: '心率是心脏每分钟跳动的次数，安静时平稳为佳。',
    decimals: 0,
    valid: [30, 220],
    usual: [55, 100],
    tolerable: [45, 120],
    grave: [40, 150],
    advice: [
      '起身放慢一些，若伴头晕乏力请就医检查',
      '保持规律作息与适量步行，心率会更从容',
      '先坐下静息五分钟，缓缓呼气，再测一次',
    ],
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
    usual: [95, 100],
    tolerable: [90, 100],
    grave: [90, Infinity],
    advice: ['暖手后戴紧戒指再测，若持续低于 93% 请及时就医', '常开窗通风，每日做几次深长的腹式呼吸', ''],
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
    usual: [20, 120],
    tolerable: [10, 200],
    advice: ['今晚早些休息，少饮浓茶与酒', '保持当下的节奏，动静相宜', '读数偏高时请静坐后再测一次'],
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
    usual: [1, 60],
    tolerable: [1, 80],
    advice: ['', '心神安定，继续保持', '放下手边的事，闭目静坐十分钟，或按揉内关穴'],
  },
  temperature: {
    key: 'body_temperature',
    name: '体温',
    icon: 'temperature-half',
    unit: '℃',
    ref: '36.0–37.3 ℃',
    desc: '戒指读到的是手指的体温，会随环境冷暖变化。',
    decimals: 1,
    valid: [30, 43],
    usual: [35.8, 37.3],
    tolerable: [35, 38.5],
    // A finger may be as cold as the air.
    grave: [0, 40],
    advice: ['注意手足保暖，饮温水', '冷暖适宜，随时增减衣物', '多饮温水、注意休息，持续发热请就医'],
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
    usual: [6.5, 9.5],
    tolerable: [5, 11],
    advice: [
      '今晚提前半小时上床，睡前一小时放下手机',
      '子时之前入睡，养足肝胆',
      '晨起到户外走走，让身体醒过来',
    ],
  },
} as const satisfies Record<string, Vital>;

export type VitalMetric = keyof typeof VITALS;

export const isVitalMetric = (metric: unknown): metric is VitalMetric =>
  typeof metric === 'string' && Object.hasOwn(VITALS, metric);

const AT_ONCE =
  '坐下歇五分钟再测一次，仍是这样请马上去急诊；若胸痛、气喘、肢体麻木、说不清话或神志不清，立即拨打 120';

const LEVEL_TEXTS = { normal: '正常', warning: ['偏低', '偏高'], abnormal: ['过低', '过高'] } as const;
const [BLUE, GREEN, AMBER] = ['#4F8EF5', '#34C77B', '#F5B83D'];

type Described = {
  item: VitalItem;
  advice: string[];
  /** It sends to hospital by itself. */
  isGrave: boolean;
};

export const describeVital = (metric: VitalMetric, measured: number): Described =>
  describeReading(VITALS[metric], measured);

export function describeReading(vital: Vital, measured: number): Described {
  const { decimals, valid, usual, tolerable, grave, advice, ...told } = vital;
  const value = Number(measured.toFixed(decimals));
  const side = value < usual[0] ? 0 : value > usual[1] ? 2 : 1;
  const isTolerable = value >= tolerable[0] && value <= tolerable[1];
  const isGrave = !!grave && (value < grave[0] || value >= grave[1]);
  const level = side === 1 ? 'normal' : isTolerable ? 'warning' : 'abnormal';

  // The bar shows what is tolerable, with some room on either side.
  const room = (tolerable[1] - tolerable[0]) * 0.2;
  const [from, to] = [Math.max(valid[0], tolerable[0] - room), Math.min(valid[1], tolerable[1] + room)];
  const percentOf = (mark: number) =>
    Math.round(((Math.min(to, Math.max(from, mark)) - from) / (to - from)) * 100);
  const [low, high] = usual.map(percentOf);
  const segments = [
    { color: BLUE, width: low },
    { color: GREEN, width: high - low },
    { color: AMBER, width: 100 - high },
  ].filter(({ width }) => width > 0);
  const levelText = level === 'normal' ? LEVEL_TEXTS.normal : LEVEL_TEXTS[level][side === 0 ? 0 : 1];
  return {
    item: { ...told, value: String(value), level, levelText, gauge: { percent: percentOf(value), segments } },
    advice: [isGrave ? AT_ONCE : advice[side]].filter(Boolean),
    isGrave,
  };
}
