import { textOf } from '@/core/requests/replyFields';

const MOST = 10_000;

/** What is heeded of something that a person wrote: looking for words in a text without end would take without end. */
export const heededText = (value: unknown): string => textOf(value).slice(0, MOST);
