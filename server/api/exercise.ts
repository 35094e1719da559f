import { clockOf, fmtDate } from '@/almanac/calendarDays';
import { listWorkouts, noteWorkout, removeWorkout, summariseWorkouts } from '../archive/workouts';
import type { Area } from '../core/area';
import { limitAsked } from '../core/pageOf';

const MOST = 200;

export default {
  'GET /records'({ mine, query }) {
    const limit = limitAsked(query, { usual: 50, most: MOST });
    return listWorkouts(mine, limit).map(({ created_at, updated_at, ...workout }) => ({
      ...workout,
      startedAt: told(workout.startedAt),
    }));
  },

  'POST /records': ({ mine, body }) => noteWorkout(mine, body),

  'DELETE /records/:id': ({ mine, params }) => removeWorkout(mine, params.id),

  'GET /summary': ({ mine }) => summariseWorkouts(mine),
} satisfies Area;

/** The list shows it as it comes. */
function told(moment: string): string {
  const start = new Date(moment);
  return `${fmtDate(start)} ${clockOf(start)}`;
}
