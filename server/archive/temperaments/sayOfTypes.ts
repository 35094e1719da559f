import type { Call } from '../../core/area';
import { speakerOf, type Say } from '../../core/speaker';
import { TYPES_IN_ENGLISH } from './typesInEnglish';

/** How a reader is told of the types. Their names and verses are the same for everybody. */
export const sayOfTypes = (call: Pick<Call, 'header'>): Say => speakerOf(call, TYPES_IN_ENGLISH).say;
