/** Counts tries by key and forgets them after a while. */
export function countAttempts({ most, forgetAfterMs }: { most: number; forgetAfterMs: number }) {
  const tries = new Map<string, { count: number; since: number }>();
  return {
    /** Takes one, unless none is left. It counts from its beginning: of many at once each is one. */
    take(key: string): boolean {
      const known = tries.get(key);
      const isRecent = known && Date.now() - known.since < forgetAfterMs;
      const { count, since } = isRecent ? known : { count: 0, since: Date.now() };
      if (count < most) tries.set(key, { count: count + 1, since });
      return count < most;
    },
    /** After one that was right. */
    forget: (key: string) => void tries.delete(key),
  };
}
