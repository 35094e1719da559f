import type { Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import type { PulseModelResult } from '@/reckoning/engine/pulseModel';

import { scoreBand, type ScoreBand } from '../findings/scoreBand';

/** One pulse diagnosis. Fractions go from 0 to 1; the pulses are named by one character, such as "平" or "浮". */
export type PulseDiagnosisRecord = {
  id: string;
  measuredAt: string;
  /** How deep the pulse was read: "浮", "中" or "沉". */
  depth: string;
  /** "寸", "关" or "尺". */
  position: string;
  /** Beats per minute. */
  heartRate: number;
  primaryPulse: string;
  primaryConfidence: number;
  /** The likeliest pulses, the best first. */
  topPulses?: readonly { name: string; score: number }[] | null;
  syndrome: string;
  combinedSyndrome?: { syndrome: string; detail: string } | null;
  /** Which organ it points to, what of it, and the pulses that say so. */
  zangfu?: { primary: string; secondary: string; pulseRelated?: readonly string[] | null } | null;
  conclusion: string;
  recommendations?: readonly string[] | null;
  features?: {
    rhythmRegularity: number;
    pulseStrength: number;
    smoothness: number;
    pulseTension: number;
    rateType: string;
  } | null;
  healthScore: number;
  healthLevel: string;
  qualityScore: number;
};

/** Where a finger reads the pulse, and how hard it presses, from 0 to 1. */
export const PULSE_SPOT = { position: '关', depthPressure: 0.5 };

/** A pulse by its character. */
export const pulseIn = (t: Translate, name: string): string => t(`${name}脉`);

/** How deep and where it was felt, such as "中取 · 关部". */
export const feltAt = (t: Translate, { depth, position }: Pick<PulseDiagnosisRecord, 'depth' | 'position'>) =>
  `${t(`${depth}取`)} · ${t(`${position}部`)}`;

const depthName = (depth: number) => (depth > 0.65 ? '浮' : depth < 0.35 ? '沉' : '中');

const RATE_TYPES = zh({ slow: '迟', rapid: '数', usual: '平' });

const rateTypeOf = (heartRate: number) =>
  heartRate < 60 ? RATE_TYPES.slow : heartRate > 90 ? RATE_TYPES.rapid : RATE_TYPES.usual;

const LEVELS: Record<ScoreBand, string> = zh({ excellent: '优秀', good: '良好', fair: '一般', poor: '偏差' });

/** The reckoning names a pulse "平脉", the records "平". */
const barePulse = (name: string) => name.slice(0, -1);

/** What the reckoning makes of a pulse, as far as a record tells it. */
export function pulseFindings({ top, zangfu, features, score }: PulseModelResult) {
  const [first] = top;
  return {
    depth: depthName(features.depth),
    heartRate: features.rate,
    primaryPulse: barePulse(first.name),
    primaryConfidence: first.confidence,
    topPulses: top.map(({ name, confidence }) => ({ name: barePulse(name), score: confidence })),
    syndrome: `${zangfu.primary}·${zangfu.secondary}`,
    zangfu: { ...zangfu, pulseRelated: top.slice(0, 2).map(({ name }) => name) },
    features: {
      rhythmRegularity: features.regularity,
      pulseStrength: features.strength,
      smoothness: features.regularity,
      pulseTension: features.tension,
      rateType: rateTypeOf(features.rate),
    },
    healthScore: score,
    healthLevel: LEVELS[scoreBand(score)],
    qualityScore: score,
  } satisfies Partial<PulseDiagnosisRecord>;
}
