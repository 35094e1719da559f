/** Counts failures by key and forgets them after a while. */
export function countAttempts({ most, forgetAfterMs }: { most: number; forgetAfterMs: number }) {
  const failures = new Map<string, { count: number; since: number }>();
  const recent = (key: string) => {
    const entry = failures.get(key);
    return entry && Date.now() - entry.since < forgetAfterMs ? entry : undefined;
  };
  return {
    isUsedUp: (key: string) => (recent(key)?.count ?? 0) >= most,
    fail(key: string) {
      const { count, since } = recent(key) ?? { count: 0, since: Date.now() };
      failures.set(key, { count: count + 1, since });
    },
    succeed: (key: string) => void failures.delete(key),
  };
}
