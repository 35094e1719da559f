const SENTENCE_END = /[。！？!?\n]/;
const BREATH = /[，,、；;]/;
/** A long sentence is begun before its end has come: after a breath that stands between these places. */
const LONG = 34;
const [EARLIEST, LATEST] = [12, 54];

/** What can be spoken already of words that are still being written; nothing, while that is not clear. */
export function cutSpeakablePiece(words: string): string {
  const end = words.search(SENTENCE_END);
  if (end >= 0) return words.slice(0, end + 1);
  if (words.length < LONG) return '';
  const breath = [...words.slice(0, LATEST + 1)].findLastIndex((character) => BREATH.test(character));
  return breath >= EARLIEST ? words.slice(0, breath + 1) : '';
}
