import { likeness, meaningOf } from './meaningOf';

const WHOLE = 127;

/** What people say. In whole numbers all of it has room in memory. */
export type Said = { text: string; meaning: Int8Array };

export const inWhole = (text: string): Said => ({
  text,
  meaning: Int8Array.from(meaningOf(text), (part) => Math.round(part * WHOLE)),
});

/** That of what people say which is most like a sentence, and how much. */
export function likest(
  said: readonly Said[],
  meaning: Float32Array,
): { text: string; likeness: number } | undefined {
  let best: { text: string; likeness: number } | undefined;
  for (const one of said) {
    const like = likeness(meaning, one.meaning) / WHOLE;
    if (!best || like > best.likeness) best = { text: one.text, likeness: like };
  }
  return best;
}
