import { isChildForm, type UserPrefs } from '@/core/preferences/userPrefs';
import { textOf } from '@/core/requests/replyFields';
import type { Area } from '../core/area';
import { deepInsightOf } from '../evolution/deepInsight';
import { speakerOf } from '../core/speaker';
import { EVOLUTION_IN_ENGLISH } from '../english/evolution';
import { levelFor } from '../evolution/levels';
import { DIMENSIONS, portraitOf } from '../evolution/portrait';
import { lifeInsightOf, snapshotsOf } from '../evolution/snapshots';

/** What is older than these weighs nothing any more. */
const MOST_SIGNALS = 500;

const YEAR_MS = 366 * 86_400_000;

export type Signal = { type: string; payload: unknown };

export default {
  'POST /signals'({ visitor, body: { type, payload } }) {
    // Nobody draws a picture of a child.
    if (isChildForm(visitor.one<UserPrefs>('preferences').read() ?? {})) return;
    visitor.many<Signal>('signals').put({ type: textOf(type), payload });
  },

  /** What the signals of whoever asks have come to. */
  async 'GET /profile'(call) {
    const { say } = speakerOf(call, EVOLUTION_IN_ENGLISH);
    const all = call.visitor.many<Signal>('signals');
    const signals = all.list({ limit: MOST_SIGNALS });
    const signalCount = all.count();
    const now = new Date();
    const portrait = portraitOf(signals, now);
    // How somebody was years ago is no state of theirs.
    const snapshots = snapshotsOf(signals.filter(({ created_at: at }) => +now - Date.parse(at) < YEAR_MS));
    return {
      ...levelFor(signalCount),
      signalCount,
      firstSeenAt: all.list({ oldestFirst: true, limit: 1 }).at(0)?.created_at,
      lifeInsight: lifeInsightOf(snapshots, say),
      dimensions: Object.fromEntries(
        Object.entries(portrait).map(([key, tags]) => [
          key,
          tags.map(({ tag, score }) => ({ tag: say(tag), score })),
        ]),
      ),
      dimensionMeta: DIMENSIONS,
      insight: deepInsightOf(portrait, snapshots, { count: signalCount, say }),
      insightPending: false,
    };
  },
} satisfies Area;
