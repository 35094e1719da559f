import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

/** What the ring measures, and everything else is estimated from. */
export type EstimateInput = 'heartRate' | 'hrv' | 'stress' | 'bloodOxygen' | 'temperature';
export type VitalEstimateInputs = { readonly [Input in EstimateInput]?: number | string | null };

export type VitalLevel = 'normal' | 'warning' | 'abnormal';

/** One step from the reading to the value. */
export type Transform =
  | { op: 'linear'; a: number; b: number }
  | { op: 'map-range'; inMin: number; inMax: number; outMin: number; outMax: number }
  | { op: 'invert'; base: number }
  | { op: 'round' }
  | { op: 'clamp'; min: number; max: number }
  | { op: 'fixed'; digits: number };

export type GradeBand = { max: number; level: VitalLevel; levelText: string; text?: string };

/** How an indicator is estimated, as data: a bundle can bring other rules. */
export type VitalAlgorithmConfig = {
  key: string;
  version: string;
  /** The readings that it can start from, the best first. */
  sources: readonly { field: EstimateInput; min: number; max: number }[];
  transforms: readonly Transform[];
  round?: boolean;
  output: 'numeric' | 'banded' | 'paired';
  /** The second number of a pair, reckoned from the first. */
  secondary?: { ratio: number; offset: number; min: number; max: number };
  unit: string;
  /** By their upper ends; above the last one its words hold on. */
  bands: readonly GradeBand[];
  ref: string;
  descTemplate: string;
  /** The scale on which the value is shown; without one, the value is a percent itself. */
  gauge?: { inMin: number; inMax: number } | false | null;
};

export type DerivedVitalResult = {
  value: string;
  unit: string;
  level: VitalLevel;
  levelText: string;
  ref: string;
  desc: string;
  gaugePercent?: number;
  derivedFrom: EstimateInput;
  algorithmVersion: string;
};

export const ALGORITHM_SCHEMA_VERSION = 1;

const FIELDS: Record<EstimateInput, { name: string; unit: string }> = zh({
  heartRate: { name: '心率', unit: ' 次/分' },
  hrv: { name: 'HRV', unit: 'ms' },
  stress: { name: '压力指数', unit: '' },
  bloodOxygen: { name: '血氧', unit: '%' },
  temperature: { name: '体温', unit: '℃' },
});

const held = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);

function mapRange(
  x: number,
  { inMin, inMax, outMin, outMax }: Record<'inMin' | 'inMax' | 'outMin' | 'outMax', number>,
) {
  const mapped = outMin + ((x - inMin) / (inMax - inMin)) * (outMax - outMin);
  return held(mapped, Math.min(outMin, outMax), Math.max(outMin, outMax));
}

function applyTransform(x: number, step: Transform): number {
  switch (step.op) {
    case 'linear':
      return x * step.a + step.b;
    case 'map-range':
      return mapRange(x, step);
    case 'invert':
      return step.base - x;
    case 'round':
      return Math.round(x);
    case 'clamp':
      return held(x, step.min, step.max);
    case 'fixed':
      return Math.round(x * 10 ** step.digits) / 10 ** step.digits;
  }
}

const readingIn = (value: VitalEstimateInputs[EstimateInput]): number =>
  typeof value === 'string' && value.trim() ? Number(value) : typeof value === 'number' ? value : NaN;

/** Null when none of the rule's readings was measured, or none lies in its range. */
export function runAlgorithm(
  config: VitalAlgorithmConfig,
  inputs: VitalEstimateInputs,
): DerivedVitalResult | null {
  const { transforms, round, output, secondary, unit, bands, ref, descTemplate, gauge, version } = config;
  const source = config.sources.find(({ field, min, max }) => {
    const reading = readingIn(inputs[field]);
    return reading >= min && reading <= max;
  });
  if (!source) return null;

  const raw = readingIn(inputs[source.field]);
  const exact = transforms.reduce(applyTransform, raw);
  const value = round ? Math.round(exact) : exact;
  const band = bands.find(({ max }) => value <= max) ?? bands.at(-1)!;
  const field = FIELDS[source.field];

  let text = String(value);
  if (output === 'banded') text = band.text ?? text;
  if (output === 'paired' && secondary) {
    const { ratio, offset, min, max } = secondary;
    text += `/${Math.round(held(value * ratio + offset, min, max))}`;
  }
  return {
    value: text,
    unit,
    level: band.level,
    levelText: band.levelText,
    ref,
    desc: tpl(tg, descTemplate, {
      field: tg(field.name),
      raw: `${Math.round(raw * 10) / 10}${tg(field.unit)}`,
      value: String(value),
    }),
    ...(gauge !== false && {
      gaugePercent: gauge ? mapRange(value, { ...gauge, outMin: 0, outMax: 100 }) : held(value, 0, 100),
    }),
    derivedFrom: source.field,
    algorithmVersion: version,
  };
}

/** The first rule that has what it needs. */
export function estimateBy(
  rules: readonly VitalAlgorithmConfig[],
  inputs: VitalEstimateInputs,
): DerivedVitalResult | null {
  for (const rule of rules) {
    const result = runAlgorithm(rule, inputs);
    if (result) return result;
  }
  return null;
}
