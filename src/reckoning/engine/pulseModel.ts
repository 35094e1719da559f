export const PULSE_28: readonly string[] = [...'浮沉迟数缓疾细洪微散虚实滑涩长短弦芤革紧濡弱伏牢动促结代'];

export interface PulseFeatures {
  /** Beats per minute. */
  rate: number;
  /** Fractions, from 0 to 1. */
  strength: number;
  tension: number;
  regularity: number;
  depth: number;
}

export interface PulseModelResult {
  features: PulseFeatures;
  /** The four likeliest pulses, such as "数脉". */
  top: { name: string; confidence: number }[];
  /** Which organs it points to, and what of them. */
  zangfu: { primary: string; secondary: string };
  score: number;
  source: string;
}

type Measured = { [Feature in keyof PulseFeatures]?: PulseFeatures[Feature] | null };

/** What the pulse's features say: its likeliest kinds, the organs behind them and a score. */
export function pulseModel(measured: Measured): PulseModelResult {
  const features: PulseFeatures = {
    rate: measured.rate ?? 72,
    strength: measured.strength ?? 0.6,
    tension: measured.tension ?? 0.5,
    regularity: measured.regularity ?? 1,
    depth: measured.depth ?? 0.5,
  };
  const { rate, strength, regularity } = features;
  return {
    features,
    top: [...weigh(features)]
      .sort(([, one], [, other]) => other - one)
      .slice(0, 4)
      .map(([name, weight]) => ({
        name: `${name}脉`,
        confidence: Math.round(Math.min(0.95, weight) * 100) / 100,
      })),
    zangfu: organsBehind(features),
    score: Math.round(60 + 20 * strength + 15 * regularity - 0.3 * Math.abs(rate - 72)),
    source: '澄岚专属算法·脉象模型v1（28脉置信度）',
  };
}

function weigh({ rate, strength, tension, regularity, depth }: PulseFeatures): Map<string, number> {
  const weights = new Map(PULSE_28.map((name) => [name, 0.05]));
  const add = (name: string, weight: number) => weights.set(name, (weights.get(name) ?? 0) + weight);

  if (rate < 55) add('迟', 0.75);
  else if (rate > 95) add('数', 0.8);
  else if (rate > 88) add('缓', 0.5);
  else add('平', 0.7);

  if (strength > 0.75) {
    add('实', 0.4);
    add('洪', strength * 0.45);
  } else if (strength < 0.35) {
    add('虚', 0.4);
    add('微', 0.35);
  }

  if (tension > 0.7) {
    add('弦', tension * 0.6);
    add('紧', 0.25);
  }

  if (regularity < 0.9) add(rate > 90 ? '促' : '结', (1 - regularity) * 0.7);

  if (depth < 0.35) add('沉', (0.35 - depth) * 1.4);
  else if (depth > 0.65) add('浮', (depth - 0.65) * 1.4);
  return weights;
}

function organsBehind({ rate, strength, tension }: PulseFeatures): PulseModelResult['zangfu'] {
  if (tension > 0.7) return { primary: '肝胆', secondary: '气郁' };
  if (rate > 95) return { primary: '心', secondary: '有热' };
  if (rate < 55) return { primary: '肾/心', secondary: '阳虚寒象' };
  if (strength < 0.35) return { primary: '脾肺', secondary: '气血不足' };
  return { primary: '平和', secondary: '胃气充盈' };
}
