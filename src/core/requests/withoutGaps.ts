/** The records of a list. A damaged one arrives as null and must not take the screen with it. */
export const withoutGaps = <T>(list: readonly T[] | null | undefined): NonNullable<T>[] =>
  (list ?? []).filter((entry) => entry !== null && entry !== undefined);
