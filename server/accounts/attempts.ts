/** Counts tries by key and forgets them after a while. */
export function countAttempts({ most, forgetAfterMs }: { most: number; forgetAfterMs: number }) {
  const tries = new Map<string, { count: number; since: number }>();

  function forgetOld() {
    for (const [key, { since }] of tries) {
      if (Date.now() - since < forgetAfterMs) return;
      tries.delete(key);
    }
  }

  function countOf(key: string): number {
    forgetOld();
    return tries.get(key)?.count ?? 0;
  }

  return {
    countOf,
    isLeft: (key: string) => countOf(key) < most,
    /** Takes one, unless none is left. It counts from its beginning: of many at once each is one. */
    take(key: string): boolean {
      const count = countOf(key);
      if (count < most) tries.set(key, { count: count + 1, since: tries.get(key)?.since ?? Date.now() });
      return count < most;
    },
    /** One that was right does not count. */
    giveBack(key: string) {
      const known = tries.get(key);
      if (known) known.count -= 1;
    },
  };
}
