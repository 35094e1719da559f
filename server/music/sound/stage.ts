import type { Voice } from './voices';

export const RATE = 24_000;

const SINE = Float32Array.from({ length: 8192 }, (_, i) => Math.sin((2 * Math.PI * i) / 8192));
const sine = (cycles: number) => SINE[(cycles * 8192) & 8191];
/** Below this nobody hears it any more. */
const SILENCE = 0.0004;

type Played = {
  /** In seconds. */
  from: number;
  seconds: number;
  /** In hertz. */
  pitch: number;
  accent: number;
  /** From -1, all left, to 1. */
  side: number;
};

/** Two ears, the room around them, and all that is played in it. */
export class Stage {
  readonly left: Float32Array;
  readonly right: Float32Array;
  private readonly random: () => number;

  constructor(seconds: number, random: () => number) {
    this.left = new Float32Array(seconds * RATE);
    this.right = new Float32Array(seconds * RATE);
    this.random = random;
  }

  /** One note, or the same one struck again and again: each stroke with its moment and its share of the accent. */
  play(
    voice: Voice,
    { from, seconds, pitch, accent, side }: Played,
    strokes: readonly { after: number; share: number }[] = [{ after: 0, share: 1 }],
  ) {
    const release = voice.ring ? 0 : 0.22;
    const length = Math.round(
      (voice.ring ? Math.min(voice.ring * 4.5, seconds + voice.ring * 3) : seconds + release) * RATE,
    );
    const cycles = this.cyclesOf(voice, pitch, length);
    const sound = new Float32Array(length);
    voice.overtones.forEach((loudness, index) => {
      const n = index + 1;
      if (loudness === 0 || pitch * n > RATE * 0.45) return;
      const fading = voice.ring ? Math.exp((-1 - (voice.dulls ?? 0) * index) / (voice.ring * RATE)) : 1;
      let level = loudness;
      for (let i = 0; i < length && level > SILENCE; i++) {
        sound[i] += level * sine(cycles[i] * n);
        level *= fading;
      }
    });
    this.breathe(sound, voice, pitch);
    const level = voice.loudness * accent;
    const held = seconds * RATE;
    for (let i = 0; i < length; i++) {
      const onset = 1 - Math.exp(-i / (voice.onset * RATE));
      const swell = voice.ring ? 1 : 0.86 + 0.14 * Math.sin((Math.PI * i) / held);
      const end = i < held || voice.ring ? 1 : 1 - (i - held) / (release * RATE);
      // The last samples of a plucked note go to nothing without a click.
      const tail = Math.min(1, (length - i) / 600);
      sound[i] *= level * onset * swell * Math.max(0, end) * tail;
    }
    for (const { after, share } of strokes) this.add(sound, from + after, side, share);
  }

  /** How far the note has turned at each sample: drawn up from below, then swaying. */
  private cyclesOf({ vibrato, glide }: Voice, pitch: number, length: number): Float64Array {
    const cycles = new Float64Array(length);
    let turned = 0;
    for (let i = 0; i < length; i++) {
      const seconds = i / RATE;
      const sway = vibrato.semitones * Math.min(1, Math.max(0, (seconds - vibrato.after) * 2.5));
      const semitones = -glide * Math.exp(-seconds / 0.045) + sway * sine(seconds * vibrato.hz);
      cycles[i] = turned;
      // Close enough to 2^(semitones / 12), for less.
      turned += (pitch * (1 + semitones * 0.0578 + semitones * semitones * 0.00167)) / RATE;
    }
    return cycles;
  }

  /** A finger on the string for a moment, or air and bow as long as the note sounds. */
  private breathe(sound: Float32Array, { breath, ring }: Voice, pitch: number) {
    const softness = Math.min(0.7, (pitch * 5) / RATE);
    const length = ring ? Math.min(sound.length, 0.05 * RATE) : sound.length;
    let air = 0;
    for (let i = 0; i < length; i++) {
      air += softness * (this.random() * 2 - 1 - air);
      sound[i] += air * breath * (ring ? 4 * (1 - i / length) : 2);
    }
  }

  /** A singing bowl, struck softly. */
  strikeBowl(from: number, pitch: number) {
    const sound = new Float32Array(9 * RATE);
    for (const [ratio, loudness, ring] of [
      [1, 0.1, 3],
      [1.004, 0.07, 3],
      [2.76, 0.03, 1.6],
      [5.1, 0.008, 0.7],
    ]) {
      for (let i = 0; i < sound.length; i++) {
        const seconds = i / RATE;
        const end = 1 - i / sound.length;
        sound[i] += loudness * Math.exp(-seconds / ring) * end * sine(seconds * pitch * ratio);
      }
    }
    for (let i = 0; i < 400; i++) sound[i] *= i / 400;
    this.add(sound, from, 0);
  }

  /** A low tone that each ear hears a little apart: together they swing. */
  hum(pitch: number, swings: number, loudness: number) {
    for (let i = 0; i < this.left.length; i++) {
      const seconds = i / RATE;
      const level = loudness * (0.8 + 0.2 * sine(seconds / 11)) * Math.min(1, seconds / 4);
      const above = 0.35 * sine(seconds * pitch * 1.5) * (0.5 + 0.5 * sine(seconds / 17));
      this.left[i] += level * (sine(seconds * pitch) + above);
      this.right[i] += level * (sine(seconds * (pitch + swings)) + above);
    }
  }

  /** Water far away, or rain with single drops in it. */
  pour(kind: 'rain' | 'stream') {
    const [softness, loudness] = kind === 'rain' ? [0.32, 0.028] : [0.09, 0.075];
    for (const [ear, shift] of [
      [this.left, 0],
      [this.right, 0.4],
    ] as const) {
      let high = 0;
      let low = 0;
      for (let i = 0; i < ear.length; i++) {
        high += softness * (this.random() * 2 - 1 - high);
        low += 0.012 * (high - low);
        const seconds = i / RATE;
        const waves = 0.72 + 0.16 * sine(seconds * 0.13 + shift) + 0.12 * sine(seconds * 0.31 + shift * 2);
        ear[i] += (high - low) * loudness * waves * Math.min(1, seconds / 3);
      }
    }
    const drops = kind === 'rain' ? 5 : 1.4;
    for (let at = 2; at < this.left.length / RATE - 1; at += (0.3 + this.random() * 1.4) / drops) {
      this.drop(at, 700 + this.random() * 1500, this.random() * 1.6 - 0.8);
    }
  }

  private drop(from: number, pitch: number, side: number) {
    const sound = new Float32Array(0.07 * RATE);
    const loudness = 0.004 + this.random() * 0.011;
    let turned = 0;
    for (let i = 0; i < sound.length; i++) {
      turned += (pitch * (1 + (0.9 * i) / sound.length)) / RATE;
      sound[i] = loudness * Math.exp(-i / (0.014 * RATE)) * Math.min(1, i / 30) * sine(turned);
    }
    this.add(sound, from, side);
  }

  private add(sound: Float32Array, from: number, side: number, share = 1) {
    const start = Math.round(from * RATE);
    const [left, right] = [share * Math.sqrt(1 - side), share * Math.sqrt(1 + side)];
    const end = Math.min(sound.length, this.left.length - start);
    for (let i = 0; i < end; i++) {
      this.left[start + i] += sound[i] * left;
      this.right[start + i] += sound[i] * right;
    }
  }

  /** The walls answer: `share` of what is heard comes from them, for `seconds`. */
  echo(share: number, seconds: number) {
    for (const [ear, spread] of [
      [this.left, 0],
      [this.right, 23],
    ] as const) {
      const answer = new Float32Array(ear.length);
      for (const ms of [29.7, 37.1, 41.1, 43.7, 53.3]) comb(ear, answer, { ms, seconds, spread });
      for (const ms of [5, 1.7]) scatter(answer, Math.round((ms * RATE) / 1000) + spread);
      for (let i = 0; i < ear.length; i++) ear[i] = ear[i] * (1 - share * 0.4) + answer[i] * share;
    }
  }

  /** As loud as all other tracks, with quiet at both ends. */
  finish(endFade: number): Float32Array {
    const sound = new Float32Array(this.left.length * 2);
    let most = 0;
    let sum = 0;
    for (let i = 0; i < this.left.length; i++) {
      most = Math.max(most, Math.abs(this.left[i]), Math.abs(this.right[i]));
      sum += this.left[i] ** 2 + this.right[i] ** 2;
    }
    const gain = Math.min(0.92 / most, 0.11 / Math.sqrt(sum / sound.length));
    for (let i = 0; i < this.left.length; i++) {
      const fade = Math.min(1, i / (0.05 * RATE), (this.left.length - i) / (endFade * RATE));
      sound[i * 2] = this.left[i] * gain * fade;
      sound[i * 2 + 1] = this.right[i] * gain * fade;
    }
    return sound;
  }
}

function comb(
  heard: Float32Array,
  answer: Float32Array,
  { ms, seconds, spread }: { ms: number; seconds: number; spread: number },
) {
  const line = new Float32Array(Math.round((ms * RATE) / 1000) + spread);
  const back = 0.001 ** (ms / 1000 / seconds);
  let soft = 0;
  let at = 0;
  for (let i = 0; i < heard.length; i++) {
    const out = line[at];
    // Walls swallow the high tones first.
    soft = out * 0.62 + soft * 0.38;
    line[at] = heard[i] * 0.22 + soft * back;
    answer[i] += out;
    if (++at === line.length) at = 0;
  }
}

function scatter(answer: Float32Array, length: number) {
  const line = new Float32Array(length);
  let at = 0;
  for (let i = 0; i < answer.length; i++) {
    const late = line[at];
    const out = late - answer[i] * 0.6;
    line[at] = answer[i] + late * 0.6;
    answer[i] = out;
    if (++at === length) at = 0;
  }
}
