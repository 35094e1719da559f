type Ending = { id: string; expiresAt: number };
type Endings = {
  list: (options: { oldestFirst: boolean; limit: number }) => readonly Ending[];
  remove: (id: string) => void;
};

/** More than one, so that the list gets shorter; few, so that nobody who adds to a long one waits for that. */
const AT_ONCE = 10;

/**
 * For a list to which anybody can add what ends by itself: each addition takes some of those away that have ended, or had
 * so long ago that nobody asks for them any more.
 */
export function dropEnded({ list, remove }: Endings, { keptMs = 0 } = {}) {
  for (const { id, expiresAt } of list({ oldestFirst: true, limit: AT_ONCE })) {
    if (expiresAt < Date.now() - keptMs) remove(id);
  }
}
