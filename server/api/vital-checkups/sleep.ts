import { correctWaking } from '../../archive/sleepNights';
import type { Area } from '../../core/area';
import { dayOfKey } from '../../core/dayAsked';

export default {
  'PUT /wake-corrections'({ mine, body }) {
    correctWaking(mine, dayOfKey(body.date), body);
  },
} satisfies Area;
