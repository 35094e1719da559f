/** Bars that show how values differ, with the smallest still to be seen. */
export function lifeIndexShares(values: readonly number[]): number[] {
  const high = Math.max(1, ...values);
  const low = Math.min(0, ...values);
  return values.map((value) => Math.max(((value - low + 10) / (high - low + 20)) * 100, 8));
}

export function temperamentShares(values: readonly number[]): number[] {
  const high = Math.max(1, ...values);
  return values.map((value) => Math.max((value / high) * 100, 8));
}
