/** Counts tries by key and forgets them after a while. */
export function countAttempts({ most, forgetAfterMs }: { most: number; forgetAfterMs: number }) {
  const tries = new Map<string, { count: number; since: number }>();

  function forgetOld() {
    for (const [key, { since }] of tries) {
      if (Date.now() - since < forgetAfterMs) return;
      tries.delete(key);
    }
  }

  return {
    /** Takes one, unless none is left. It counts from its beginning: of many at once each is one. */
    take(key: string): boolean {
      forgetOld();
      const { count, since } = tries.get(key) ?? { count: 0, since: Date.now() };
      if (count < most) tries.set(key, { count: count + 1, since });
      return count < most;
    },
    /** One that was right does not count. */
    giveBack(key: string) {
      const known = tries.get(key);
      if (known) known.count -= 1;
    },
  };
}
