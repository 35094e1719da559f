const SENTENCE_END = /…+|[。！？!?\n]/;
const BREATH = /[，,、；;]/;
/** A long sentence is begun before its end has come: after a breath that stands between these places. */
const LONG = 34;
const [EARLIEST, LATEST] = [12, 54];

/** What can be spoken already of words that are still being written; nothing, while that is not clear. */
export function cutSpeakablePiece(words: string): string {
  const end = SENTENCE_END.exec(words);
  if (end) return words.slice(0, end.index + end[0].length);
  if (words.length < LONG) return '';
  const breath = [...words.slice(0, LATEST + 1)].findLastIndex((character) => BREATH.test(character));
  return breath >= EARLIEST ? words.slice(0, breath + 1) : '';
}

/** Each "…" is a second of silence: whoever breathes along or presses a point needs it. */
const SILENCE_MS = 1000;
export const silenceAfter = (piece: string): number =>
  (/(?<!…)…+$/.exec(piece)?.[0].length ?? 0) * SILENCE_MS;

/** What is spoken in one go of words that are finished: all, or until the next silence. */
export const untilSilence = (words: string): string => /^[^…]*…+/.exec(words)?.[0] ?? words;
