import { inSimplified } from '../chinese/inSimplified';

import { DANGER_IN_EACH } from './dangerInEach';

const IS_OVER = new RegExp(
  Object.values(DANGER_IN_EACH)
    .map(({ over }) => over)
    .join('|'),
  'i',
);

/** Whether somebody says that there is no danger any more. */
export const isOver = (text: string): boolean => IS_OVER.test(inSimplified(text.normalize('NFC')));
