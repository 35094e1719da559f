import type { Call } from '../core/area';

/** Whom somebody wants to hear no more, with the name that they had then. */
type Silenced = { name?: string };

/** Those of whom the caller wants to hear no more, by their ids. */
export const silencedBy = ({ mine }: Pick<Call, 'mine'>) => mine.many<Silenced>('silenced');
