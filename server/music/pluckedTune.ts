import { wavFile } from './wavFile';

const RATE = 16_000;
const SECONDS_A_NOTE = 1.2;
/** How long a string rings on, in seconds. */
const RINGS = 4;
const DAMPING = 0.998;
const LOUDNESS = 0.35;

/** Steps of the five-tone scale from its first note, in semitones; two octaves. */
const SCALE = [0, 2, 4, 7, 9, 12, 14, 16, 19, 21];
/** A walk through the scale that comes back to where it began. */
const WALK = [0, 2, 3, 4, 3, 2, 1, 0, 2, 4, 5, 7, 5, 4, 3, 4, 2, 1, 0, 0];

type Tune = {
  seconds: number;
  /** The a' of the instrument, in hertz. */
  tuning: number;
  /** The place in the scale of the note that the tune rests on. */
  home: number;
};

/** A slow tune on plucked strings, the same for the same wish, as a WAV file. */
export function pluckedTune({ seconds, tuning, home }: Tune): Uint8Array<ArrayBuffer> {
  const sound = new Float32Array(seconds * RATE);
  const lowest = (tuning / 2) * 2 ** (-9 / 12);
  // The last note has the time to fade.
  for (let note = 0; note * SECONDS_A_NOTE < seconds - RINGS; note++) {
    const degree = WALK[note % WALK.length] + home;
    const octave = Math.floor(degree / SCALE.length);
    const pitch = lowest * 2 ** (SCALE[degree % SCALE.length] / 12 + 2 * octave);
    pluck(sound, { from: Math.round(note * SECONDS_A_NOTE * RATE), pitch });
  }
  return wavFile(sound, RATE);
}

/** The shape into which a finger pulls the string runs round it and grows softer. */
function pluck(sound: Float32Array, { from, pitch }: { from: number; pitch: number }) {
  const length = Math.round(RATE / pitch);
  const finger = Math.round(length / 5);
  const pulled = Float32Array.from({ length }, (_, i) =>
    i < finger ? i / finger : (length - i) / (length - finger),
  );
  // Around its middle: anything else is a push of the air and no tone.
  const middle = pulled.reduce((sum, level) => sum + level, 0) / length;
  const string = pulled.map((level) => level - middle);
  for (let i = 0; i < RINGS * RATE && from + i < sound.length; i++) {
    const at = i % length;
    const fading = 1 - i / (RINGS * RATE);
    sound[from + i] += string[at] * LOUDNESS * fading;
    string[at] = (DAMPING * (string[at] + string[(at + 1) % length])) / 2;
  }
}
