import type { Call } from '../../core/area';
import { inChinese, speakerOf, type Say } from '../../core/speaker';
import { TYPES_IN_ENGLISH } from '../../english/types';

/** How a reader is told of the types. Their names and verses are the same for everybody. */
export function sayOfTypes(call: Pick<Call, 'header'>): Say {
  const { readsChinese, say } = speakerOf(call, TYPES_IN_ENGLISH);
  return readsChinese ? inChinese : say;
}
