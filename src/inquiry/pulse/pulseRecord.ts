import { zh } from '@/i18n/zh';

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

export const depthName = (depth: number): string => (depth > 0.65 ? '浮' : depth < 0.35 ? '沉' : '中');

const RATE_TYPES = zh({ slow: '迟', rapid: '数', usual: '平' });

export const rateTypeOf = (heartRate: number): string =>
  heartRate < 60 ? RATE_TYPES.slow : heartRate > 90 ? RATE_TYPES.rapid : RATE_TYPES.usual;

const LEVELS: Record<ScoreBand, string> = zh({ excellent: '优秀', good: '良好', fair: '一般', poor: '偏差' });

export const pulseLevelOf = (score: number): string => LEVELS[scoreBand(score)];

/** The reckoning names a pulse "平脉", the records "平". */
export const barePulse = (name: string): string => name.slice(0, -1);
