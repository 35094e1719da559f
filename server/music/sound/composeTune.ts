/** A note by its place in the scale of five, which goes on through the octaves, and by beats. */
export type Note = { degree: number; from: number; beats: number; accent: number; isClose?: true };

type Plan = {
  /** The note on which the tune rests. */
  home: number;
  /** The note on which its questions end. */
  second: number;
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
const MEASURES = 4;
const BEATS_A_MEASURE = 4;

/**
 * Phrases of four measures that answer one another: question, answer, the way up, the way home. The rhythm of the first
 * measure comes back in each, which is what an ear remembers.
 */
export function composeTune({ home, second, beats, isSparse, random }: Plan): Note[] {
  const pick = <Entry>(list: readonly Entry[]): Entry => list[Math.floor(random() * list.length)];
  const rhythms = isSparse ? SPARSE_RHYTHMS : RHYTHMS;
  const motif = { rhythm: pick(rhythms), steps: Array.from({ length: 4 }, () => pick(STEPS)) };
  const notes: Note[] = [];
  let at = 0;
  let degree = home + 2;

  for (let phrase = 0; at < beats; phrase++) {
    const middle = home + ARCH[phrase % ARCH.length];
    for (let measure = 0; measure < MEASURES && at < beats; measure++) {
      const isLast = measure === MEASURES - 1;
      const rhythm = isLast ? [1, 3] : measure % 2 === 0 ? motif.rhythm : pick(rhythms);
      const start = at;
      for (const [index, length] of rhythm.entries()) {
        const isClose = isLast && index === rhythm.length - 1;
        const step = measure === 0 ? motif.steps[index] : pick(STEPS);
        // What has gone far from the middle turns back to it.
        const pull = degree - middle > 3 ? -Math.abs(step) : middle - degree > 3 ? Math.abs(step) : step;
        degree = isClose ? restNear(degree, phrase % 2 === 0 ? second : home) : degree + pull;
        const accent = (index === 0 ? 1 : 0.78) * (0.92 + random() * 0.16);
        notes.push({ degree, from: at, beats: length, accent, ...(isClose && { isClose }) });
        at += length;
      }
      at = start + BEATS_A_MEASURE;
    }
    // A breath between the phrases.
    at += isSparse ? 2 : 1;
  }
  return endedAtHome(
    notes.filter(({ from, beats: length }) => from + length <= beats),
    home,
  );
}

/** Whatever time there was, the last thing heard is the note on which the tune rests. */
function endedAtHome(notes: Note[], home: number): Note[] {
  const lastClose = notes.findLastIndex(({ isClose }) => isClose);
  // A phrase that has only just begun is left out.
  const heard = lastClose >= 0 && notes.length - lastClose < 6 ? notes.slice(0, lastClose + 1) : notes;
  const last = heard.at(-1);
  return last ? [...heard.slice(0, -1), { ...last, degree: restNear(last.degree, home), beats: 4 }] : heard;
}

/** The nearest octave of a note. */
const restNear = (degree: number, rest: number) => rest + 5 * Math.round((degree - rest) / 5);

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
