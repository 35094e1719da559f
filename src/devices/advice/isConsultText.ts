import { withoutMarks } from '@/core/navigation/writtenByApp';

const AS_NUMBERED = [1, 2, 3, 4].map((number) => `(?:${'①②③④'[number - 1]}|${number}[.)、])`).join('[^\\n]*');
/** It begins with where it comes from, and its last line asks for four things. */
const HANDED_OVER = new RegExp(`^[【[][^\\n]+\\n[^]*${AS_NUMBERED}[^\\n]*$`);

/** Whether a page has handed over all that it knows, with its questions. Nobody typed it: a word in it is no wish. */
export const isConsultText = (text: string): boolean => HANDED_OVER.test(withoutMarks(text).trim());
