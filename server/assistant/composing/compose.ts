import { communityWords } from './communityWords';
import { mindfulLines } from './mindfulLines';
import { textTranslations, wordTranslations } from './translations';

/** What a feature of the app wants written. */
export type Order = { prompt: string; hints: string; lang: string };

export type Writer = {
  takes: (order: Order) => boolean;
  /** The same text for the same order. */
  write: (order: Order) => string | Promise<string>;
};

const WRITERS: Writer[] = [wordTranslations, textTranslations, mindfulLines, communityWords];

/**
 * There is no model on this machine: texts come from rules and from what people have written. Where
 * neither fits the order the text is empty, and the app does what it does without an answer.
 */
export const compose = async (order: Order): Promise<string> =>
  (await WRITERS.find(({ takes }) => takes(order))?.write(order)) ?? '';
