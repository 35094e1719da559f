import { zh } from '@/i18n/zh';

import type { PpgMorphology } from './analyzePpg';
import type { MetabolicProfile } from './metabolicProfile';
import type { Confidence } from './ppgRate';
import { clamp01, mean, spreadAround } from './pulseStatistics';

export type MetabolicKind = 'glucose' | 'lipid';

export interface MetabolicVitals {
  heartRate?: number | null;
  /** RMSSD in milliseconds. */
  hrv?: number | null;
  /** Percent. */
  bloodOxygen?: number | null;
  /** Degrees Celsius. */
  temperature?: number | null;
  sleepHours?: number | null;
}

/** What a meter or a laboratory has read, beside the index that was found at that time. */
export interface CalibrationPoint {
  /** In mmol/L. */
  value: number;
  at: number;
  index: number;
}

export interface MetabolicInput {
  ppg?: PpgMorphology | null;
  vitals?: MetabolicVitals;
  profile?: Partial<MetabolicProfile> | null;
  calibrations?: readonly CalibrationPoint[];
}

export interface MetabolicLoadPart {
  key: string;
  label: string;
  /** From 0 to 1: the higher, the greater the load. */
  load: number;
  weight: number;
  value: string;
}

export interface MetabolicFactor {
  key: string;
  label: string;
  direction: 'up' | 'down' | 'flat';
  weight: number;
  value: string;
}

export interface MetabolicSufficiency {
  ok: boolean;
  /** By their labels. */
  missing: string[];
  note: string;
}

/** It is stored as it stands with each measurement. */
export interface MetabolicEstimate {
  kind: MetabolicKind;
  /** A concentration, once the user's own readings show how the index relates to it. */
  value: number | null;
  unit: 'mmol/L';
  /** From 0 to 100; null while too little is known. */
  trendIndex: number | null;
  trendLabel: 'good' | 'watch' | 'elevated' | null;
  confidence: number;
  confidenceLabel: Confidence;
  /** What says most comes first. */
  factors: MetabolicFactor[];
  sufficiency: MetabolicSufficiency;
  calibrated: boolean;
  calibration?: { n: number; rmse: number };
  isEstimate: true;
  version: string;
}

export const METABOLIC_ALGORITHM_VERSION = 'cl-metabolic-v1';

type Reading = number | null | undefined;

/** Where a reading lies between two bounds, from 0 to 1. */
export function score(value: Reading, low: number, high: number): number | null {
  if (typeof value !== 'number' || !Number.isFinite(value) || high === low) return null;
  return clamp01((value - low) / (high - low));
}

export function scoreInv(value: Reading, low: number, high: number): number | null {
  const direct = score(value, low, high);
  return direct === null ? null : 1 - direct;
}

interface Scored {
  key: string;
  label: string;
  read: (input: MetabolicInput) => Reading;
  load: typeof score;
  range: readonly [number, number];
  /** Where there is none, it says nothing of that kind. */
  weights: Partial<Record<MetabolicKind, number>>;
  show: (value: number) => string;
}

const whole = (unit: string) => (value: number) => `${Math.round(value)} ${unit}`;
const decimals = (count: number, unit: string) => (value: number) => value.toFixed(count) + unit;
const both = (weight: number) => ({ glucose: weight, lipid: weight });

const years = whole('岁');

const USUAL_TEMPERATURE = 36.4;
const heatOff = ({ vitals }: MetabolicInput) =>
  typeof vitals?.temperature === 'number' ? Math.abs(vitals.temperature - USUAL_TEMPERATURE) : null;

const SCORED: readonly Scored[] = zh([
  {
    key: 'hrv',
    label: '心率变异性',
    read: ({ vitals }) => vitals?.hrv,
    load: scoreInv,
    range: [20, 90],
    weights: both(0.24),
    show: whole('ms'),
  },
  {
    key: 'rhr',
    label: '静息心率',
    read: ({ vitals }) => vitals?.heartRate,
    load: score,
    range: [50, 95],
    weights: both(0.14),
    show: whole('bpm'),
  },
  {
    key: 'ri',
    label: '血管反射指数',
    read: ({ ppg }) => ppg?.reflectionIndex,
    load: score,
    range: [0.15, 0.65],
    weights: both(0.14),
    show: decimals(2, ''),
  },
  {
    key: 'pi',
    label: '末梢灌注',
    read: ({ ppg }) => ppg?.perfusionIndex,
    load: scoreInv,
    range: [0.4, 6],
    weights: both(0.12),
    show: decimals(1, '%'),
  },
  {
    key: 'sleep',
    label: '睡眠时长',
    read: ({ vitals }) => vitals?.sleepHours,
    load: scoreInv,
    range: [5, 8],
    weights: both(0.12),
    show: decimals(1, ' h'),
  },
  {
    key: 'spo2',
    label: '夜间血氧',
    read: ({ vitals }) => vitals?.bloodOxygen,
    load: scoreInv,
    range: [94, 99],
    weights: both(0.08),
    show: decimals(1, '%'),
  },
  {
    key: 'temp',
    label: '体温偏移',
    read: heatOff,
    load: score,
    range: [0, 0.6],
    weights: { glucose: 0.08 },
    show: (value) => `±${value.toFixed(1)}℃`,
  },
  {
    key: 'bmi',
    label: '体重指数',
    read: ({ profile }) => profile?.bmi,
    load: score,
    range: [22, 32],
    weights: { lipid: 0.1 },
    show: decimals(1, ''),
  },
  {
    key: 'age',
    label: '年龄',
    read: ({ profile }) => profile?.age,
    load: score,
    range: [30, 70],
    weights: { glucose: 0.08, lipid: 0.06 },
    show: years,
  },
]);

/** How great the load is by each thing that is known, and what is not. */
export function buildParts(
  kind: MetabolicKind,
  input: MetabolicInput,
): { parts: MetabolicLoadPart[]; missing: string[] } {
  const parts: MetabolicLoadPart[] = [];
  const missing: string[] = [];
  for (const { key, label, read, load, range, weights, show } of SCORED) {
    const weight = weights[kind];
    if (weight === undefined) continue;
    const value = read(input);
    const found = load(value, ...range);
    if (found === null) missing.push(label);
    else parts.push({ key, label, load: found, weight, value: show(value!) });
  }
  return { parts, missing };
}

export interface LinearFit {
  slope: number;
  intercept: number;
  rmse: number;
}

const FEWEST_POINTS = 5;

/** The line through the points; null while they say too little of one. */
export function fitLinear(points: readonly { x: number; y: number }[]): LinearFit | null {
  const [x, y] = [mean(points.map((point) => point.x)), mean(points.map((point) => point.y))];
  if (points.length < FEWEST_POINTS || x === null || y === null) return null;
  const sum = (part: (point: { x: number; y: number }) => number) =>
    points.reduce((total, point) => total + part(point), 0);
  const width = sum((point) => (point.x - x) ** 2);
  if (width < 1e-9) return null;
  const slope = sum((point) => (point.x - x) * (point.y - y)) / width;
  const intercept = y - slope * x;
  const misses = points.map((point) => point.y - (slope * point.x + intercept));
  return { slope, intercept, rmse: spreadAround(misses, 0) };
}

/** A weak signal counts for less than its share. */
export const signalCurve = (signal: number): number => clamp01(signal ** 1.4);

const CONCENTRATIONS = { glucose: [2.5, 20], lipid: [2, 12] } as const;
const FEWEST_PARTS = 3;
const CLEAR_QUALITY = 0.35;
const ALL_PARTS = 8;
const ENOUGH_POINTS = 15;

const rounded = (value: number, scale: number) => Math.round(value * scale) / scale;

/** How much the body has to bear, told from its pulse wave. No blood test: an index, and what it rests on. */
export function estimateMetabolic(kind: MetabolicKind, input: MetabolicInput): MetabolicEstimate {
  const { ppg, calibrations = [] } = input;
  const { parts, missing } = buildParts(kind, input);
  const total = parts.reduce((sum, { weight }) => sum + weight, 0);
  const load = parts.reduce((sum, part) => sum + part.load * part.weight, 0);
  const index = parts.length ? Math.round(rounded((load / total) * 100, 1e9)) : null;
  const sufficiency = judge(parts.length, ppg?.quality ?? 0, missing);

  const points = calibrations.filter(
    (point) => point.value > 0 && Number.isFinite(point.value + point.index),
  );
  const fit = index === null ? null : fitLinear(points.map((point) => ({ x: point.index, y: point.value })));
  const [lowest, highest] = CONCENTRATIONS[kind];
  const value = fit && Math.min(highest, Math.max(lowest, fit.slope * index! + fit.intercept));

  const signal = ppg ? clamp01((ppg.quality - 0.25) / 0.6) : 0;
  const calibration = fit
    ? clamp01(Math.min(1, points.length / ENOUGH_POINTS) * (1 - Math.min(1, fit.rmse / 2.5)))
    : 0;
  const confidence = clamp01(
    0.45 * signalCurve(signal) +
      0.25 * (parts.length / ALL_PARTS) +
      0.3 * calibration -
      (ppg?.rateAssumed ? 0.15 : 0),
  );

  const trendIndex = sufficiency.ok ? index : null;
  return {
    kind,
    value: value && rounded(value, 10),
    unit: 'mmol/L',
    trendIndex,
    trendLabel: trendIndex === null ? null : trendOf(trendIndex),
    confidence,
    confidenceLabel: confidence >= 0.7 ? 'high' : confidence >= 0.4 ? 'medium' : 'low',
    factors: factorsOf(parts, total),
    sufficiency,
    calibrated: !!fit,
    ...(fit && { calibration: { n: points.length, rmse: rounded(fit.rmse, 100) } }),
    isEstimate: true,
    version: METABOLIC_ALGORITHM_VERSION,
  };
}

const trendOf = (index: number) => (index >= 66 ? 'elevated' : index >= 40 ? 'watch' : 'good');

function judge(known: number, quality: number, missing: string[]): MetabolicSufficiency {
  if (known < FEWEST_PARTS) return { ok: false, missing, note: zh('样本维度不足，暂不生成趋势') };
  if (quality < CLEAR_QUALITY) return { ok: false, missing, note: zh('本次脉搏波形质量偏低，暂不生成趋势') };
  return { ok: true, missing, note: zh('数据维度满足趋势估算') };
}

function factorsOf(parts: readonly MetabolicLoadPart[], total: number): MetabolicFactor[] {
  const say = ({ weight, load }: MetabolicLoadPart) => rounded(weight * Math.abs(load - 0.5), 1e9);
  return [...parts]
    .sort((a, b) => say(b) - say(a))
    .map(({ key, label, load, weight, value }) => ({
      key,
      label,
      direction: load > 0.58 ? 'up' : load < 0.42 ? 'down' : 'flat',
      weight: rounded(weight / total, 100),
      value,
    }));
}
