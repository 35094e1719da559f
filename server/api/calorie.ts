import { fmtDate } from '@/almanac/calendarDays';
import { calorieSummary, noteIntake, removeIntake, setGoal } from '../life/calories';
import { foodInPhoto } from '../archive/foodInPhoto';
import { inTransaction } from '../tables/inTransaction';
import type { Area } from '../core/area';
import { dayAsked } from '../core/dayAsked';
import { taking } from '../core/intake';

export default {
  'GET /summary': (call) => calorieSummary(call.mine, fmtDate(dayAsked(call))),

  'POST /intakes': (call) => inTransaction(call.db, () => noteIntake(call.mine, call.body)),

  'DELETE /intakes/:id': ({ mine, params }) => removeIntake(mine, params.id),

  'PUT /goal': ({ mine, body }) => setGoal(mine, body),

  /** The photo is looked at and not kept. */
  'POST /recognize': taking({ from: 'members', file: { only: ['image'], mostMb: 10 } }, ({ file }) =>
    foodInPhoto(file),
  ),
} satisfies Area;
