import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

/** One reading of another instrument. */
export type ManualField = {
  /** Its name in what is sent. */
  key: string;
  label: string;
  unit: string;
  placeholder: string;
  optional?: true;
};

export type MeasureMetricConfig = {
  title: string;
  icon: IconName;
  color: string;
  /** What happens while it is measured. */
  signal: string;
  tips: readonly [string, string, string];
  durationSec: number;
  /** What the ring measures for it; null when it has no sensor. */
  ringAction: 'heart' | 'oxygen' | 'temp' | null;
  manualFields?: readonly ManualField[];
};

const METRICS = zh({
  heartRate: {
    title: '心率测量',
    icon: 'heart',
    color: '#F43F5E',
    signal: '正在采集心电脉搏波信号',
    tips: ['静坐放松，保持自然呼吸', '手臂平放于桌面，与心脏同高', '测量过程中请勿说话或移动'],
    durationSec: 30,
    ringAction: 'heart',
  },
  pulse: {
    title: '脉搏测量',
    icon: 'pulse',
    color: '#E8615A',
    signal: '正在采集腕部脉搏波信号',
    tips: [
      '静坐放松，手腕平放与心脏同高',
      '保持自然呼吸，勿说话或移动',
      '脉搏与心率同源，结果反映当下搏动频率',
    ],
    durationSec: 30,
    ringAction: 'heart',
  },
  breath: {
    title: '呼吸频率测量',
    icon: 'leaf',
    color: '#4FA85C',
    signal: '正在等待专业设备读数录入',
    tips: [
      '静坐放松，保持自然呼吸节奏',
      '智能戒指暂无呼吸传感器，请录入专业设备读数',
      '正常参考 12-20 次/分，睡眠期自然放缓',
    ],
    durationSec: 0,
    ringAction: null,
    manualFields: [{ key: 'respRate', label: '呼吸频率', unit: '次/分', placeholder: '如 16' }],
  },
  bloodPressure: {
    title: '血压测量',
    icon: 'speedometer',
    color: '#F59E0B',
    signal: '正在等待血压计读数录入',
    tips: [
      '测量前 30 分钟避免吸烟与咖啡因',
      '静坐 5 分钟后再开始测量',
      '智能戒指暂无血压传感器，请录入电子血压计读数',
    ],
    durationSec: 0,
    ringAction: null,
    manualFields: [
      { key: 'systolic', label: '收缩压（高压）', unit: 'mmHg', placeholder: '如 118' },
      { key: 'diastolic', label: '舒张压（低压）', unit: 'mmHg', placeholder: '如 76' },
    ],
  },
  bloodOxygen: {
    title: '血氧测量',
    icon: 'water',
    color: '#0EA5E9',
    signal: '正在采集血氧灌注信号',
    tips: ['保持手指温暖，避免末梢发凉', '测量时保持静止，避免晃动', '自然呼吸，勿刻意深呼吸'],
    durationSec: 30,
    ringAction: 'oxygen',
  },
  stress: {
    title: '压力指数测量',
    icon: 'thermometer-outline',
    color: '#8B5CF6',
    signal: '正在分析心率变异性特征',
    tips: ['闭目放松，排空杂念', '保持均匀深长的呼吸节奏', '测量结果反映近阶段的自主神经张力'],
    durationSec: 30,
    ringAction: 'heart',
  },
  fatigue: {
    title: '疲劳度测量',
    icon: 'battery-half',
    color: '#F59E0B',
    signal: '正在综合心率变异与活动负荷评估疲劳',
    tips: [
      '静坐放松，如实感受当下的精力状态',
      '基于心率变异性推演，与压力/情绪等同源，非独立测量',
      '结果反映当下疲劳累积程度，供作息调节参考',
    ],
    durationSec: 30,
    ringAction: 'heart',
  },
  anxiety: {
    title: '焦虑水平测量',
    icon: 'sad',
    color: '#4FA8F5',
    signal: '正在通过心率变异性推演焦虑水平',
    tips: [
      '闭目放松，自然呼吸，如实感受当下心境',
      '基于心率变异性推演，与压力/疲劳等同源，非独立测量',
      '仅供自我觉察参考，不能替代专业心理评估',
    ],
    durationSec: 30,
    ringAction: 'heart',
  },
  depression: {
    title: '抑郁水平测量',
    icon: 'cloudy',
    color: '#8B9CF5',
    signal: '正在通过心率变异性推演情绪状态',
    tips: [
      '闭目放松，自然呼吸，如实感受当下心境',
      '基于心率变异性推演，与压力/疲劳等同源，非独立测量',
      '仅供自我觉察参考，不能替代专业心理评估',
    ],
    durationSec: 30,
    ringAction: 'heart',
  },
  hemoglobin: {
    title: '血红蛋白测量',
    icon: 'flask',
    color: '#DC2626',
    signal: '正在等待专业设备读数录入',
    tips: [
      '保持指腹清洁干燥',
      '智能戒指暂无血红蛋白传感器，请录入专业检测读数',
      '结果反映血液携氧能力，供日常参考',
    ],
    durationSec: 0,
    ringAction: null,
    manualFields: [{ key: 'hemoglobin', label: '血红蛋白', unit: 'g/L', placeholder: '如 145' }],
  },
  bloodSugar: {
    title: '血糖测量',
    icon: 'cube',
    color: '#D97706',
    signal: '正在等待血糖仪读数录入',
    tips: [
      '晨起空腹测量最准确（禁食 8 小时）',
      '智能戒指暂无血糖传感器，请录入血糖仪读数',
      '结果供日常趋势参考，异常请以静脉血复查为准',
    ],
    durationSec: 0,
    ringAction: null,
    manualFields: [{ key: 'bloodSugar', label: '空腹血糖', unit: 'mmol/L', placeholder: '如 5.2' }],
  },
  bloodLipid: {
    title: '血脂测量',
    icon: 'flask',
    color: '#B45309',
    signal: '正在等待血脂检验报告录入',
    tips: [
      '智能戒指暂无血脂传感器，请录入血脂仪或医院检验报告数值',
      '至少填写总胆固醇；甘油三酯、高/低密度脂蛋白为可选项',
      '建议空腹 12 小时后抽血，结果以静脉血检验为准',
    ],
    durationSec: 0,
    ringAction: null,
    manualFields: [
      { key: 'tc', label: '总胆固醇（必填）', unit: 'mmol/L', placeholder: '如 4.2' },
      { key: 'tg', label: '甘油三酯（选填）', unit: 'mmol/L', placeholder: '如 1.3', optional: true },
      { key: 'hdl', label: '高密度脂蛋白（选填）', unit: 'mmol/L', placeholder: '如 1.5', optional: true },
      { key: 'ldl', label: '低密度脂蛋白（选填）', unit: 'mmol/L', placeholder: '如 2.4', optional: true },
    ],
  },
  temperature: {
    title: '体温测量',
    icon: 'thermometer',
    color: '#EF4444',
    signal: '正在采集体表温度信号',
    tips: ['静息状态下测量，避免运动后即刻测量', '佩戴部位保持干燥贴合', '体表温度略低于腋下温度属正常'],
    durationSec: 10,
    ringAction: 'temp',
  },
  emotion: {
    title: '情绪测量',
    icon: 'happy',
    color: '#F59E0B',
    signal: '正在通过心率变异性推演情绪构成',
    tips: [
      '闭目放松，自然呼吸，如实感受当下心境',
      '基于心率变异性推演，与压力/疲劳等同源，非独立测量',
      '结果反映当下情绪构成，供自我觉察参考',
    ],
    durationSec: 30,
    ringAction: 'heart',
  },
} as const satisfies Record<string, MeasureMetricConfig>);

export type VitalMeasureMetric = keyof typeof METRICS;

export const MEASURE_METRICS: Readonly<Record<VitalMeasureMetric, MeasureMetricConfig>> = METRICS;

/** Anything unknown is measured like the heart rate. */
export const configOf = (metric: string): MeasureMetricConfig =>
  Object.hasOwn(MEASURE_METRICS, metric)
    ? MEASURE_METRICS[metric as VitalMeasureMetric]
    : MEASURE_METRICS.heartRate;

/** States of mind come from how evenly the heart beats, or from the ring's own stress index. */
export const needsHrv = (metric: string): boolean =>
  ['stress', 'fatigue', 'anxiety', 'depression', 'emotion'].includes(metric);
