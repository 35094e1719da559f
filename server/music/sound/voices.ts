import type { InstrumentKey } from '../options';

/** How an instrument sounds: its overtones, how they come and go, and what the hand or the breath adds. */
export type Voice = {
  /** Loudness of the overtones, from the note itself on. */
  overtones: readonly number[];
  /** Plucked: seconds in which the note itself fades to a third; higher overtones fade sooner. */
  ring?: number;
  /** How much sooner. */
  dulls?: number;
  /** Seconds until it is fully there. */
  onset: number;
  /** Breath or bow beside the tone. */
  breath: number;
  vibrato: { hz: number; semitones: number; after: number };
  /** Semitones below from which the left hand or the breath draws a note up. */
  glide: number;
  /** Octaves above the middle in which it sings. */
  register: number;
  /** In hertz: above it the instrument goes shrill or thin. */
  highest: number;
  loudness: number;
  /** Long notes are played as many short ones. */
  trembles?: true;
};

/** Overtones of a string pulled at a place along its length. */
const pulled = (at: number, softness: number, count: number) =>
  Array.from({ length: count }, (_, index) => {
    const n = index + 1;
    return Math.abs(Math.sin(Math.PI * n * at)) / n ** softness;
  });

export const VOICES: Record<InstrumentKey, Voice> = {
  guzheng: {
    overtones: pulled(0.13, 1.25, 12),
    ring: 1.5,
    dulls: 0.34,
    onset: 0.002,
    breath: 0.02,
    vibrato: { hz: 5, semitones: 0.14, after: 0.35 },
    glide: 0,
    register: 0,
    highest: 1100,
    loudness: 0.32,
  },
  guqin: {
    overtones: pulled(0.22, 1.7, 9),
    ring: 2.6,
    dulls: 0.5,
    onset: 0.006,
    breath: 0.035,
    vibrato: { hz: 3.6, semitones: 0.22, after: 0.5 },
    glide: 2,
    register: 0,
    highest: 700,
    loudness: 0.42,
  },
  pipa: {
    overtones: pulled(0.12, 1.6, 14),
    ring: 0.55,
    dulls: 0.22,
    onset: 0.001,
    breath: 0.05,
    vibrato: { hz: 6, semitones: 0.1, after: 0.2 },
    glide: 0,
    register: 0,
    highest: 1000,
    loudness: 0.4,
    trembles: true,
  },
  xiao: {
    overtones: [1, 0.22, 0.1, 0.03, 0.012],
    onset: 0.11,
    breath: 0.05,
    vibrato: { hz: 4.4, semitones: 0.2, after: 0.5 },
    glide: 0.6,
    register: 0,
    highest: 880,
    loudness: 0.27,
  },
  dizi: {
    overtones: [1, 0.55, 0.42, 0.2, 0.12, 0.06],
    onset: 0.045,
    breath: 0.03,
    vibrato: { hz: 5.4, semitones: 0.24, after: 0.3 },
    glide: 0.9,
    register: 1,
    highest: 1200,
    loudness: 0.13,
  },
  erhu: {
    overtones: [0.9, 1, 0.7, 0.62, 0.3, 0.26, 0.16, 0.1, 0.07, 0.05],
    onset: 0.09,
    breath: 0.012,
    vibrato: { hz: 5.8, semitones: 0.32, after: 0.22 },
    glide: 1.6,
    register: 0,
    highest: 900,
    loudness: 0.1,
  },
};
