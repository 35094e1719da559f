import type { Call } from '../core/area';

/** Those of whom the caller wants to hear no more, by their ids. */
export const silencedBy = ({ mine }: Pick<Call, 'mine'>) => mine.many<object>('silenced');
