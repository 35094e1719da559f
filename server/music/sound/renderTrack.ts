import { setImmediate as letOthersGoOn } from 'node:timers/promises';
import { SCENES, BEATS } from '../scenes';
import { TONES } from '../tones';
import type { Recipe } from '../recipe';
import { wavFile } from '../wavFile';
import { composeTune, randomFrom, type Note } from './composeTune';
import { RATE, Stage } from './stage';
import { VOICES } from './voices';

/** Semitones of the scale of five from 宫 on. */
const SCALE = [0, 2, 4, 7, 9];
/** The tune begins after the room is heard, and its last note fades with the room. */
const [HEAD, TAIL] = [1, 2];

const ROOMS = {
  zen: { share: 0.5, seconds: 3.2 },
  classic: { share: 0.3, seconds: 1.8 },
  nature: { share: 0.34, seconds: 2.2 },
  ethereal: { share: 0.72, seconds: 4.6 },
};

/**
 * The music of a recipe as a WAV file, always the same for the same recipe. It takes a second or more, in which the
 * service answers others too.
 */
export async function renderTrack(recipe: Recipe): Promise<Uint8Array<ArrayBuffer>> {
  const { scene, instrument, style, tone, secondary, tuning, seconds, tempoScale, classic, day } = recipe;
  const { tempo, beat, ground } = SCENES[scene];
  const random = randomFrom([scene, instrument, style, tone, secondary, classic, day].join());
  const stage = new Stage(seconds, random);

  // Notes of the upper half of the scale rest an octave lower, so that no tune is shrill.
  const restOf = (degree: number) => (degree > 2 ? degree - 5 : degree);
  const home = restOf(TONES[tone].degree);
  const second = secondary ? restOf(TONES[secondary].degree) : home + 3;
  const gong = tuning * 2 ** (-9 / 12);
  const pitchOf = (degree: number) =>
    gong * 2 ** (SCALE[((degree % 5) + 5) % 5] / 12 + Math.floor(degree / 5));

  const isSparse = style === 'zen' || style === 'ethereal';
  const voice = VOICES[instrument];
  const playedAt = (degree: number) => pitchOf(degree) * 2 ** voice.register;
  let highest = home + 3;
  while (playedAt(highest + 1) <= voice.highest) highest += 1;
  const time = seconds - HEAD - TAIL;
  /** Music for the night grows slower by this share. */
  const slowing = beat === 'delta' ? 0.12 : 0;
  const wished = (time * tempo * tempoScale) / 60 / (1 + slowing);
  const { notes, beats } = composeTune({ home, second, highest, beats: wished, isSparse, random });
  const beatSeconds = time / beats / (1 + slowing);
  const secondsAt = (at: number) => HEAD + at * beatSeconds * (1 + (slowing * at) / beats);

  for (const note of notes) {
    const { degree, accent } = note;
    const [from, until] = [secondsAt(note.from), secondsAt(note.from + note.beats)];
    const pitch = playedAt(degree);
    const side = (random() - 0.5) * 0.3;
    const late = random() * 0.018;
    const count = voice.trembles && note.beats >= 2 ? Math.round((until - from) / 0.11) : 1;
    const length = (until - from) / count;
    const strokes = Array.from({ length: count }, (_, stroke) => ({
      // Strokes like clockwork would sum up in one overtone: a whistle.
      after: stroke * length + (stroke && random() * 0.02),
      share: count === 1 ? 1 : 0.42 + 0.25 * Math.sin((Math.PI * stroke) / count),
    }));
    stage.play(voice, { from: from + late, seconds: length, pitch, accent, side }, strokes);
    if (voice.ring && note.isClose) sweep(note);
    await letOthersGoOn();
  }

  /** Fingers run over the strings into the note that ends a phrase. */
  function sweep({ degree, from }: Note) {
    if (instrument !== 'guzheng' || random() < 0.4) return;
    for (let string = 5; string > 0; string--) {
      stage.play(voice, {
        from: Math.max(0, secondsAt(from) - string * 0.055),
        seconds: 0.3,
        pitch: pitchOf(degree - string),
        accent: 0.16 + 0.04 * (5 - string),
        side: -0.3,
      });
    }
  }

  // Low strings answer the tune: each measure its ground, then the fifth and the octave above.
  const low = VOICES.guqin;
  for (let measure = 0; measure * 4 + 2 < beats; measure++) {
    const figure = isSparse
      ? [[0, 0]]
      : [
          [0, 0],
          [1, 3],
          [2, 5],
        ];
    if (isSparse && measure % 2 === 1) continue;
    for (const [at, above] of figure) {
      const from = secondsAt(measure * 4 + at);
      const pitch = pitchOf(home - 5 + above);
      stage.play(low, { from, seconds: 2, pitch, accent: at === 0 ? 0.34 : 0.2, side: 0.28 });
    }
    await letOthersGoOn();
  }
  if (isSparse) {
    for (let at = 0; at < beats; at += 36) stage.strikeBowl(Math.max(0, secondsAt(at) - 0.9), pitchOf(home));
  }

  await letOthersGoOn();
  stage.echo(ROOMS[style].share, ROOMS[style].seconds);
  await letOthersGoOn();
  stage.hum(pitchOf(home - 5), BEATS[beat].hz, style === 'ethereal' ? 0.04 : 0.022);
  if (ground ?? (style === 'nature' || undefined)) stage.pour(ground ?? 'stream');
  await letOthersGoOn();
  return wavFile(stage.finish(4), RATE, 2);
}
