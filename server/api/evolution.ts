import type { Area } from '../core/area';

export type Signal = { type: string; payload: unknown };

export default {
  'POST /signals'({ visitor, body: { type, payload } }) {
    visitor.many<Signal>('signals').put({ type: String(type), payload });
  },
} satisfies Area;
