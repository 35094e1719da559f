/** What can be chosen for a preference; labels are source texts. */
export type Option<Key extends string> = { key: Key; label: string };

/** Nothing for a stored value that this build does not offer. */
export const labelOf = (options: readonly Option<string>[], key: string): string =>
  options.find((option) => option.key === key)?.label ?? '';
