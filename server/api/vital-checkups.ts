import { fieldsOf, momentOf, numberOf, textOf } from '@/core/requests/replyFields';
import { addReadings } from '../archive/readings';
import { noteNight } from '../archive/sleepNights';
import { describeVital, isVitalMetric, VITALS } from '../archive/vitalItems';
import type { Area } from '../core/area';
import { refuse } from '../core/refuse';

const CLOCKS_DIFFER_MS = 3_600_000;

export default {
  /** One value that was measured: nothing is made up where there is none. */
  'POST /single'({ mine, body }) {
    const { metric } = body;
    const observed = fieldsOf(body.observed);
    if (!isVitalMetric(metric)) return refuse(400, 'NO_REAL_SOURCE');
    if (metric === 'sleep') {
      const { sleepHours, endAt } = noteNight(mine, observed);
      return { ...describeVital(metric, sleepHours), measuredAt: new Date(endAt).toISOString() };
    }

    const value = numberOf(observed[metric]);
    const { valid } = VITALS[metric];
    if (value === null || value < valid[0] || value > valid[1]) return refuse(400, 'NO_REAL_SOURCE');
    const at = observed.observedAt === undefined ? Date.now() : momentOf(observed.observedAt);
    if (!at || at > Date.now() + CLOCKS_DIFFER_MS) return refuse(400, '测量时间有误');
    addReadings(mine, metric, [{ at, value, source: textOf(observed.source) || 'ring' }]);
    return { ...describeVital(metric, value), measuredAt: new Date(at).toISOString() };
  },

  /** How the ring staged its nights. The latest is enough to see why one is missing. */
  'POST /sleep-diagnostic': ({ mine, body }) => void mine.one('sleep-diagnostic').write(body),
} satisfies Area;
