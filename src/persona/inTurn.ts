let last: Promise<unknown> = Promise.resolve();

/** Runs a change of a stored list after all earlier ones, so that each sees the result of the one before it. */
export function inTurn<T>(change: () => Promise<T>): Promise<T> {
  const result = last.then(change);
  last = result.catch(() => {});
  return result;
}
