import { zh } from '@/i18n/zh';

import type { GradeBand, EstimateInput, Transform, VitalAlgorithmConfig } from './vitalAlgorithm';

const RANGES = {
  heartRate: [40, 190],
  hrv: [5, 250],
  stress: [0, 100],
  bloodOxygen: [70, 100],
  temperature: [34, 42],
} as const satisfies Record<EstimateInput, readonly [number, number]>;

const from = (field: EstimateInput) => [{ field, min: RANGES[field][0], max: RANGES[field][1] }];

const map = (inMin: number, inMax: number, outMin: number, outMax: number): Transform => ({
  op: 'map-range',
  inMin,
  inMax,
  outMin,
  outMax,
});
const clamp = (min: number, max: number): Transform => ({ op: 'clamp', min, max });
const fixed = (digits: number): Transform => ({ op: 'fixed', digits });
const ROUND: Transform = { op: 'round' };

const respiration: VitalAlgorithmConfig = {
  key: 'resp_rate',
  version: 'resp-hr-ratio-v1',
  sources: from('heartRate'),
  transforms: [{ op: 'linear', a: 0.25, b: 0 }],
  round: true,
  output: 'numeric',
  unit: zh('次/分'),
  bands: zh([
    { max: 9, level: 'abnormal', levelText: '偏离较大' },
    { max: 11, level: 'warning', levelText: '轻度偏离' },
    { max: 20, level: 'normal', levelText: '正常' },
    { max: 24, level: 'warning', levelText: '轻度偏离' },
    { max: Infinity, level: 'abnormal', levelText: '偏离较大' },
  ]),
  ref: zh('正常参考 12~20 次/分'),
  descTemplate: zh('由实测{field} {raw} 按心呼比推算（厂商同口径），非独立传感器实测'),
  gauge: { inMin: 6, inMax: 28 },
};

type Mind = { name: string; texts: readonly [string, string, string]; ref: string; descTemplate?: string };

const SHARED_DESC = zh('由实测 {raw} 推演，与压力/疲劳等指标同源，非独立测量，仅供自我觉察参考');

/** How evenly the heart beats differs from one to the next more than with any mood: what follows from it judges nobody. */
const unjudged = (bands: readonly GradeBand[]): GradeBand[] =>
  bands.map((band) => ({ ...band, level: 'normal', levelText: zh('估算') }));

/** States of mind, told by how tense the body is: by the ring's own index, else by how evenly the heart beats. */
function mental(key: string, { name, texts, ref, descTemplate = SHARED_DESC }: Mind): VitalAlgorithmConfig[] {
  const [calm, tense, strained] = texts;
  const bands: GradeBand[] = [
    { max: 40, level: 'normal', levelText: zh('平稳'), text: calm },
    { max: 65, level: 'warning', levelText: zh('需关注'), text: tense },
    { max: Infinity, level: 'abnormal', levelText: zh('建议调节'), text: strained },
  ];
  const shared = { key, output: 'banded', unit: '', bands, ref, descTemplate } as const;
  return [
    { ...shared, version: `${name}-stress-v1`, sources: from('stress'), transforms: [] },
    {
      ...shared,
      version: `${name}-hrv-v1`,
      sources: from('hrv'),
      // As long as it is usual, from 20 ms on, it tells of no tension.
      transforms: [map(0, 33, 0, 100), ROUND, { op: 'invert', base: 100 }],
      bands: unjudged(bands),
    },
  ];
}

const THREE_STEPS = zh('分平稳 / 需关注 / 建议调节三档，非临床诊断');

const skinWater: VitalAlgorithmConfig = {
  key: 'skin_water',
  version: 'skin-water-temp-est-v1',
  sources: from('temperature'),
  transforms: [map(36, 37.2, 60, 45), clamp(40, 65), ROUND],
  output: 'numeric',
  unit: '%',
  bands: [],
  ref: zh('统计估算 · 非实测，仅供趋势参考'),
  descTemplate: zh('据实测体温 {raw} 统计估算，戒指无生物阻抗电极，非含水量实测值'),
  gauge: { inMin: 35, inMax: 70 },
};

const cortisolConfig = (source: 'stress' | 'hrv', transforms: Transform[]): VitalAlgorithmConfig => ({
  key: 'cortisol',
  version: `cortisol-${source}-est-v1`,
  sources: from(source),
  transforms: [...transforms, fixed(1)],
  output: 'numeric',
  unit: 'ug/dL',
  bands: [],
  ref: zh('统计估算 · 非实测（需唾液/血液免疫检测）'),
  descTemplate: zh('据实测{field} {raw} 统计估算，非皮质醇实测值，仅供压力趋势参考'),
  gauge: { inMin: 4, inMax: 22 },
});

/** What has no basis in the body's signals is never judged. */
const UNJUDGED: readonly GradeBand[] = zh([{ max: Infinity, level: 'normal', levelText: '统计估算' }]);

const withoutVerdict = (configs: readonly VitalAlgorithmConfig[]): VitalAlgorithmConfig[] =>
  configs.map((config) => ({
    ...config,
    bands: config.output === 'banded' ? [{ ...UNJUDGED[0], text: zh('不作判断') }] : UNJUDGED,
  }));

type BioEstimate = {
  low: number;
  high: number;
  digits: number;
  unit: string;
  gauge: [number, number];
  desc: string;
};

const bioEstimate = (
  key: string,
  { low, high, digits, unit, gauge, desc }: BioEstimate,
): VitalAlgorithmConfig[] => [
  {
    key,
    version: `${key}-est-v1`,
    sources: from('heartRate'),
    transforms: [map(50, 100, low, high), clamp(low, high), fixed(digits)],
    output: 'numeric',
    unit,
    bands: UNJUDGED,
    ref: zh('统计估算 · 非实测，须抽血化验方可确诊'),
    descTemplate: desc,
    gauge: { inMin: gauge[0], inMax: gauge[1] },
  },
];

const bloodPressureConfig = (source: 'heartRate' | 'stress', range: Transform): VitalAlgorithmConfig => ({
  key: 'blood_pressure',
  version: `bp-${source}-est-v1`,
  sources: from(source),
  transforms: [range, clamp(100, 145), ROUND],
  output: 'paired',
  secondary: { ratio: 0.63, offset: 5, min: 60, max: 95 },
  unit: 'mmHg',
  bands: UNJUDGED,
  ref: zh('统计估算 · 非实测，需电子血压计确认'),
  descTemplate: zh('据实测{field} {raw} 统计估算，戒指无血压传感器且未经袖带定标，非血压实测值'),
  gauge: { inMin: 90, inMax: 160 },
});

const bloodGlucoseConfig = (source: 'heartRate' | 'hrv', range: Transform): VitalAlgorithmConfig => ({
  key: 'blood_glucose',
  version: `glucose-${source}-est-v1`,
  sources: from(source),
  transforms: [range, clamp(4.4, 6.1), fixed(1)],
  output: 'numeric',
  unit: 'mmol/L',
  bands: UNJUDGED,
  ref: zh('统计估算 · 非实测，需血糖仪确认'),
  descTemplate: zh('据实测{field} {raw} 统计估算，无创血糖尚无可用光学方案，非血糖实测值'),
  gauge: { inMin: 3.5, inMax: 8 },
});

const hemoglobinConfig = (source: 'bloodOxygen' | 'heartRate', range: Transform): VitalAlgorithmConfig => ({
  key: 'hemoglobin',
  version: `hgb-${source}-est-v1`,
  sources: from(source),
  transforms: [range, clamp(125, 155), ROUND],
  output: 'numeric',
  unit: 'g/L',
  bands: UNJUDGED,
  ref: zh('统计估算 · 非实测，须血常规化验确认'),
  descTemplate: zh('据实测{field} {raw} 统计估算，血氧饱和度与血红蛋白浓度是不同量，非实测值'),
  gauge: { inMin: 100, inMax: 180 },
});

/** The rules of each indicator, in the order in which they are tried. */
export const DEFAULT_ALGORITHMS: Readonly<Record<string, readonly VitalAlgorithmConfig[]>> = {
  resp_rate: [respiration],
  anxiety: mental('anxiety', {
    name: 'anxiety',
    texts: zh(['平稳', '轻度紧绷', '明显紧绷']),
    ref: THREE_STEPS,
  }),
  depression: withoutVerdict(
    mental('depression', {
      name: 'depression',
      texts: ['', '', ''],
      ref: zh('统计估算 · 非临床诊断（临床评估用 PHQ-9 量表）'),
    }),
  ),
  fatigue: mental('fatigue', {
    name: 'fatigue',
    texts: zh(['轻松', '中度疲劳', '明显疲劳']),
    ref: zh('分轻松 / 需关注 / 建议休息三档'),
  }),
  emotion: mental('emotion', {
    name: 'emotion',
    texts: zh(['平静', '轻度波动', '起伏较大']),
    ref: zh('分平静 / 波动 / 起伏较大三档'),
  }),
  sympathetic: mental('sympathetic', {
    name: 'sympathetic',
    texts: zh(['放松', '偏活跃', '明显活跃']),
    ref: zh('统计估算 · 分放松 / 偏活跃 / 明显活跃三档，非频域 LF/HF 实测'),
    descTemplate: zh('据实测{field} {raw} 统计估算，严格测量需 RR 间期频域分解（LF/HF），非实测值'),
  }),
  skin_water: withoutVerdict([skinWater]),
  cortisol: withoutVerdict([
    cortisolConfig('stress', [map(0, 100, 6, 18)]),
    cortisolConfig('hrv', [map(20, 100, 18, 6), clamp(6, 18)]),
  ]),
  depression_risk: withoutVerdict(
    mental('depression_risk', {
      name: 'dep-risk',
      texts: ['', '', ''],
      ref: zh('统计估算 · 非临床诊断（临床评估用 PHQ-9 量表）'),
      descTemplate: zh('据实测{field} {raw} 统计估算，非实测亦非临床诊断；如持续困扰请咨询专业人士'),
    }),
  ),
  uric_acid: bioEstimate('uric_acid', {
    low: 240,
    high: 420,
    digits: 0,
    unit: 'μmol/L',
    gauge: [150, 500],
    desc: zh('统计估算值，戒指无法测量尿酸，须抽血化验。不作为健康判断依据'),
  }),
  tc: bioEstimate('tc', {
    low: 3.6,
    high: 5.2,
    digits: 2,
    unit: 'mmol/L',
    gauge: [2.5, 7],
    desc: zh('统计估算值，戒指无法测量总胆固醇，须抽血化验。不作为健康判断依据'),
  }),
  tg: bioEstimate('tg', {
    low: 0.8,
    high: 1.7,
    digits: 2,
    unit: 'mmol/L',
    gauge: [0.4, 2.5],
    desc: zh('统计估算值，戒指无法测量甘油三酯，须抽血化验。不作为健康判断依据'),
  }),
  hdl: bioEstimate('hdl', {
    low: 1,
    high: 1.8,
    digits: 2,
    unit: 'mmol/L',
    gauge: [0.7, 2.2],
    desc: zh('统计估算值，戒指无法测量高密度脂蛋白，须抽血化验。不作为健康判断依据'),
  }),
  ldl: bioEstimate('ldl', {
    low: 2,
    high: 3.4,
    digits: 2,
    unit: 'mmol/L',
    gauge: [1.5, 4.5],
    desc: zh('统计估算值，戒指无法测量低密度脂蛋白，须抽血化验。不作为健康判断依据'),
  }),
  blood_pressure: [
    bloodPressureConfig('heartRate', map(60, 100, 112, 132)),
    bloodPressureConfig('stress', map(0, 100, 110, 135)),
  ],
  blood_glucose: [
    bloodGlucoseConfig('heartRate', map(55, 105, 4.6, 5.8)),
    bloodGlucoseConfig('hrv', map(20, 100, 5.8, 4.6)),
  ],
  hemoglobin: [
    hemoglobinConfig('bloodOxygen', map(94, 100, 128, 152)),
    hemoglobinConfig('heartRate', map(55, 105, 150, 130)),
  ],
};
