import { textOf } from '@/core/requests/replyFields';

const MOST = 10_000;
/** Where words have gaps between them, none is longer. */
const ENDLESS_WORD = /([\p{Script=Latin}\p{Script=Cyrillic}\p{Script=Arabic}]{100})\p{L}+/gu;

/** What is heeded of something that a person wrote: looking for words in a text without end would take without end. */
export const heededText = (value: unknown): string =>
  textOf(value).slice(0, MOST).replace(ENDLESS_WORD, '$1');
