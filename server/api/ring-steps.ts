import { numberOf, textOf } from '@/core/requests/replyFields';
import { addReadings } from '../archive/readings';
import type { Area } from '../core/area';
import { refuse } from '../core/refuse';

const MOST_STEPS = 1_000_000;

export default {
  /** All steps of the day so far: the latest count is the day's. */
  'POST /'({ mine, body }) {
    const steps = numberOf(body.steps) ?? -1;
    if (steps < 0 || steps > MOST_STEPS) refuse(400, '步数有误');
    addReadings(mine, 'steps', [
      { at: Date.now(), value: Math.round(steps), source: textOf(body.source) || 'ring' },
    ]);
    return { steps: Math.round(steps) };
  },
} satisfies Area;
