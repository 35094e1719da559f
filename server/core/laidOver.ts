import { withEdits } from '@/core/form/edits';

/**
 * A record as it is to be stored. An app that says which state it had before has its changes laid over the newest; what
 * any other sends replaces the whole.
 */
export const laidOver = <T extends object>(stored: T | undefined, sent: T, before: unknown): T =>
  stored && typeof before === 'object' && before ? withEdits(stored, { before, after: sent }) : sent;
