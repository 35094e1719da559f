/** The pulse sensor gives 25 samples a second. */
export const SAMPLE_MS = 40;

const bump = (ms: number, height: number) => height * Math.exp(-((ms / 60) ** 2));

/** Gives one sample after the other of a pulse without noise: each beat has a lower second wave. */
export function createPulseWave(heartRate: () => number) {
  let sinceBeat = 0;
  return () => {
    sinceBeat += SAMPLE_MS;
    const beat = 60_000 / heartRate();
    if (sinceBeat >= beat) sinceBeat -= beat;
    const value = Math.round(40_000 + bump(sinceBeat - 120, 500) + bump(sinceBeat - 360, 90));
    return { red: value, green: value };
  };
}
