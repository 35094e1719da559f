export const RATE = 16_000;
/** Loudness of the tone and of its overtones, with the seconds in which each fades to a third. */
const TONES = [
  [1, 0.09, 0.5],
  [2.76, 0.03, 0.25],
] as const;

/** A bowl touched softly, then silence to the end: levels between -1 and 1. */
export const singingBowl = (ms: number, pitch = 392) =>
  new Float32Array(Math.round((ms / 1000) * RATE)).map((_, i) => {
    const seconds = i / RATE;
    const onset = 1 - Math.exp(-seconds / 0.02);
    const level = TONES.reduce(
      (sum, [ratio, loudness, fading]) =>
        sum + loudness * Math.exp(-seconds / fading) * Math.sin(2 * Math.PI * pitch * ratio * seconds),
      0,
    );
    return onset * level;
  });
