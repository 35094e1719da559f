import { fieldsOf, textOf, textsOf } from '@/core/requests/replyFields';
import type { FreeSlot } from '@/cultivation/cultivationSettings';
import { detectPlanIntent } from '@/cultivation/plan/planIntent';
import type { Area, Call } from '../../core/area';
import { emergencyIn } from '../../assistant/answers/urgentAnswer';
import { toSimplified } from '../../assistant/characters';
import { personAsked } from '../../assistant/person';
import { mishapIn } from '../../assistant/rehearsals';
import type { PlanWish } from '../../cultivation/makePlan';
import { applyPlan, currentPlan, plansOf, recordOf } from '../../cultivation/plans';
import { planStages } from '../../cultivation/planStages';
import { readSettings } from '../../cultivation/settings';
import { eventStream } from '../../core/eventStream';
import { refuse } from '../../core/refuse';

const DEFAULT_DAYS = 7;
const MOST_DAYS = 90;

export default {
  'POST /generate'(call) {
    const instruction =
      toSimplified(textOf(call.body.instruction)).trim() || refuse(400, '请说一句你想要的计划');
    const emergency = emergencyIn(instruction);
    if (emergency)
      return eventStream([{ type: 'error', message: `这件事不能靠计划来调。${emergency.says}` }]);
    if (mishapIn(instruction)) return eventStream([{ type: 'error', message: '演练：这次计划没有生成' }]);
    return eventStream(planStages(call.visitor, wishOf(call, instruction)));
  },

  'GET /current'(call) {
    const plan = currentPlan(call.visitor);
    return plan && recordOf(plan);
  },
  'GET /list': (call) => plansOf(call.visitor).list().map(recordOf),

  'POST /:id/apply': (call) => recordOf(applyPlan(call.mine, call.params.id, call.body)),
  'POST /:id/archive': (call) =>
    recordOf(plansOf(call.visitor).patch(call.params.id, { status: 'archived' })),
  'DELETE /:id': (call) => plansOf(call.visitor).remove(call.params.id),
} satisfies Area;

function wishOf(call: Call, instruction: string): PlanWish {
  const own = call.visitor;
  const days = Number(call.body.days) || detectPlanIntent(instruction).days || DEFAULT_DAYS;
  const { freeSlots } = call.body.schedule ? fieldsOf(call.body.schedule) : readSettings(own);
  return {
    // The plan sheet adds its settings to the user's words; they come as fields too.
    instruction: instruction.split('计划依据：')[0],
    days: Math.min(MOST_DAYS, Math.max(1, Math.round(days))),
    basis: (textOf(call.body.planBasis) || 'inquiry') as PlanWish['basis'],
    schedule: { freeSlots: textsOf(freeSlots) as FreeSlot[] },
    person: personAsked(own, '本人', instruction),
    now: new Date(),
  };
}
