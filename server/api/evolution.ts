import type { Area } from '../core/area';
import { deepInsightOf } from '../evolution/deepInsight';
import { levelFor } from '../evolution/levels';
import { DIMENSIONS, portraitOf } from '../evolution/portrait';
import { lifeInsightOf, snapshotsOf } from '../evolution/snapshots';

export type Signal = { type: string; payload: unknown };

export default {
  'POST /signals'({ visitor, body: { type, payload } }) {
    visitor.many<Signal>('signals').put({ type: String(type), payload });
  },

  /** What the signals of whoever asks have come to. */
  'GET /profile'({ visitor }) {
    const signals = visitor.many<Signal>('signals').list();
    const portrait = portraitOf(signals, new Date());
    const snapshots = snapshotsOf(signals);
    return {
      ...levelFor(signals.length),
      signalCount: signals.length,
      firstSeenAt: signals.at(-1)?.created_at,
      lifeInsight: lifeInsightOf(snapshots),
      dimensions: portrait,
      dimensionMeta: DIMENSIONS,
      insight: deepInsightOf(portrait, snapshots, signals.length),
      insightPending: false,
    };
  },
} satisfies Area;
