/** A note by its place in the scale of five, which goes on through the octaves, and by beats. */
export type Note = { degree: number; from: number; beats: number; accent: number; isClose?: true };

type Plan = {
  /** The note on which the tune rests. */
  home: number;
  /** The note on which its questions end. */
  second: number;
  /** Above it the instrument would be shrill. */
  highest: number;
  /** The time there is; the tune takes as much as its phrases need, which is about that. */
  beats: number;
  /** Few notes with room between them. */
  isSparse: boolean;
  random: () => number;
};

const RHYTHMS = [
  [1, 1, 2],
  [1.5, 0.5, 2],
  [2, 1, 1],
  [1, 0.5, 0.5, 2],
  [0.5, 0.5, 1, 2],
  [1.5, 0.5, 1, 1],
];
const SPARSE_RHYTHMS = [[2, 2], [3, 1], [1, 1, 2], [4], [1.5, 0.5, 2]];
/** Mostly the next note of the scale, seldom a leap. */
const STEPS = [1, -1, 1, -1, 1, -1, 2, -2, 0, 3, -2];
/** How far the middle of each phrase lies above the home note: out, higher, and back. */
const ARCH = [2, 3, 5, 1];
const BEATS_A_MEASURE = 4;
/** How far a tune goes below its home note. */
const BELOW = 3;

/**
 * Phrases that answer one another: question, answer, the way up, the way home. The rhythm of the first measure comes
 * back in each, which is what an ear remembers. The last thing heard is the home note.
 */
export function composeTune({ home, second, highest, beats, isSparse, random }: Plan) {
  const pick = <Entry>(list: readonly Entry[]): Entry => list[Math.floor(random() * list.length)];
  const rhythms = isSparse ? SPARSE_RHYTHMS : RHYTHMS;
  const breath = isSparse ? 2 : 1;
  const motif = { rhythm: pick(rhythms), steps: Array.from({ length: 4 }, () => pick(STEPS)) };
  const phrases = phrasesIn(beats, breath);
  const notes: Note[] = [];
  let at = 0;
  let degree = home + 2;

  for (const [phrase, measures] of phrases.entries()) {
    const isAnswer = phrase % 2 === 1 || phrase === phrases.length - 1;
    const rest = isAnswer ? home : second;
    const middle = Math.min(home + ARCH[phrase % ARCH.length], highest - 2);
    for (let measure = 0; measure < measures; measure++) {
      const isLast = measure === measures - 1;
      const rhythm = isLast ? [1, 3] : measure % 2 === 0 ? motif.rhythm : pick(rhythms);
      const start = at;
      for (const [index, length] of rhythm.entries()) {
        const isClose = isLast && index === rhythm.length - 1;
        const step = measure === 0 ? motif.steps[index] : pick(STEPS);
        // What has gone far from the middle turns back to it.
        const pull = degree - middle > 3 ? -Math.abs(step) : middle - degree > 3 ? Math.abs(step) : step;
        const next = isLast ? Math.round((degree + rest) / 2) : degree + pull;
        degree = isClose ? rest : Math.min(highest, Math.max(home - BELOW, next));
        const accent = (index === 0 ? 1 : 0.78) * (0.92 + random() * 0.16);
        notes.push({ degree, from: at, beats: length, accent, ...(isClose && { isClose }) });
        at += length;
      }
      at = start + BEATS_A_MEASURE;
    }
    at += breath;
  }
  return { notes, beats: at - breath };
}

/** The measures of each phrase: about four, and as many phrases as there is time for, with a breath between them. */
function phrasesIn(beats: number, breath: number): number[] {
  const measures = Math.max(2, Math.round(beats / BEATS_A_MEASURE));
  if (measures <= 5) return [measures];
  const first = measures === 6 ? 3 : 4;
  return [first, ...phrasesIn(beats - first * BEATS_A_MEASURE - breath, breath)];
}

/** Numbers between 0 and 1, the same ones for the same seed. */
export function randomFrom(seed: string): () => number {
  let state = [...seed].reduce(
    (hash, letter) => Math.imul(hash ^ letter.charCodeAt(0), 0x01000193),
    0x811c9dc5,
  );
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}
