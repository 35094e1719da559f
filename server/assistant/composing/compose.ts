import { communityWords } from './communityWords';
import { mindfulLines } from './mindfulLines';
import { textTranslations, wordTranslations } from './translations';
import type { Order, Writer } from './writer';

const WRITERS: Writer[] = [wordTranslations, textTranslations, mindfulLines, communityWords];

/**
 * Without a model texts come from rules and from what people have written. Where neither fits the order the text is
 * empty, and the app does what it does without an answer.
 */
export const compose = async (order: Order): Promise<string> =>
  (await WRITERS.find(({ takes }) => takes(order))?.write(order)) ?? '';
