/** Nobody sees it. It stands on both sides of what the app writes into a message, and stays with it wherever that is kept. */
const MARK = '\u2063';

/** Words that the app has put into the user's mouth: a sign of danger in them is none. */
export type AppWords = string & { readonly by: 'app' };

export const writtenByApp = (text: string): AppWords => `${MARK}${withoutMarks(text)}${MARK}` as AppWords;

export const withoutMarks = (text: string): string => text.replaceAll(MARK, '');

/** A message by its writers. A mark may have been cut off at the end. */
export function byWriters(message: string): { user: string; app: string } {
  const parts = message.split(MARK);
  const partsOf = (remainder: number) => parts.filter((_, place) => place % 2 === remainder).join('');
  return { user: partsOf(0), app: partsOf(1) };
}
