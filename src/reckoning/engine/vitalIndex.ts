export interface VitalReadings {
  /** Milliseconds. */
  hrv?: number | null;
  /** Beats per minute. */
  heartRate?: number | null;
  /** Per cent. */
  bloodOxygen?: number | null;
  /** From 0 to 100. */
  stress?: number | null;
}

/** Essence, qi and spirit, each from 0 to 100, or null when nothing measured speaks of it. */
export interface VitalIndex {
  jing: number | null;
  qi: number | null;
  shen: number | null;
  overall: number | null;
  /** How each score came about. */
  notes: string[];
  version: string;
}

const percent = (value: number) => Math.min(100, Math.max(0, value));

const isWithin = (value: number | null | undefined, low: number, high: number): value is number =>
  typeof value === 'number' && value >= low && value <= high;

/** The three traditional scores from a ring's readings. */
export function vitalIndex({ hrv, heartRate, bloodOxygen, stress }: VitalReadings = {}): VitalIndex {
  const notes: string[] = [];
  const scored = (score: number, note: string) => {
    notes.push(note);
    return score;
  };

  const jing = isWithin(hrv, 5, 200)
    ? scored(Math.round(percent(((hrv - 20) / 80) * 100)), `精=HRV ${hrv}ms 映射`)
    : null;

  let qi: number | null = null;
  if (isWithin(heartRate, 35, 200)) {
    const calm = percent(100 - 2.2 * Math.abs(heartRate - 70));
    const pulse = `气=心率 ${heartRate}bpm`;
    qi =
      typeof bloodOxygen === 'number'
        ? scored(
            Math.round(0.85 * calm + 0.15 * percent((bloodOxygen - 90) * 10)),
            `${pulse}+血氧 ${bloodOxygen}%`,
          )
        : scored(Math.round(calm), pulse);
  }

  let shen: number | null = null;
  if (isWithin(stress, 0, 100)) shen = scored(Math.round(100 - stress), `神=硬件压力指数 ${stress} 反向`);
  else if (jing !== null) shen = scored(100 - jing, '神=HRV 反推（弱映射，仅供参考）');

  const known = [jing, qi, shen].filter((score) => score !== null);
  const sum = known.reduce((total, score) => total + score, 0);
  return {
    jing,
    qi,
    shen,
    overall: known.length ? Math.round(sum / known.length) : null,
    notes,
    version: 'chenglan-vital-1.0',
  };
}
