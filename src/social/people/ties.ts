/**
 * What somebody is to another whom they want to reach:
 * - `relative`: one of them has joined the other's family, or both have joined the same one;
 * - `friend`: they follow each other;
 * - `partner`: a heart partner, or somebody met on the heart square where both agreed to talk;
 * - `answered`: the other has written to them;
 * - `stranger`: nothing of all this;
 * - `barred`: one of them is a child, and they are no relatives.
 */
export type Tie = 'relative' | 'friend' | 'partner' | 'answered' | 'stranger' | 'barred';

/** Whose calls ring. An answer opens none: it may have been "please stop". */
export const RINGING: readonly Tie[] = ['relative', 'friend', 'partner'];

/** Whose messages arrive, however many and of whatever kind. A stranger has one text. */
export const KNOWN: readonly Tie[] = [...RINGING, 'answered'];
