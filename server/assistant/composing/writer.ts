/** What a feature of the app wants written. */
export type Order = { prompt: string; hints: string; lang: string };

export type Writer = {
  takes: (order: Order) => boolean;
  /** The same text for the same order. */
  write: (order: Order) => string | Promise<string>;
};
