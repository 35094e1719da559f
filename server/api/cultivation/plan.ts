import { alarmIn, type Alarm } from '@/hearing/danger/alarmIn';
import { fieldsOf, recordsOf, textOf, textsOf } from '@/core/requests/replyFields';
import type { FreeSlot } from '@/cultivation/cultivationSettings';
import { detectPlanIntent } from '@/cultivation/plan/planIntent';
import { DEFAULT_PLAN_BASIS, isPlanBasis } from '@/cultivation/plan/planOptions';
import type { Area, Call } from '../../core/area';
import { wordsAbroad, wordsFor } from '../../assistant/answers/emergencyWords';
import { helpAgainst, helpFirstAbroad } from '../../assistant/answers/helpFirst';
import { calledThere } from '../../assistant/answers/numbersFor';
import { againstLosingWeight } from '../../assistant/answers/weightAnswer';
import { toSimplified } from '../../core/characters';
import { heededQuestion } from '../../assistant/heededQuestion';
import { mishapIn } from '../../assistant/rehearsals';
import { keepPlansFit } from '../../cultivation/keepCalendarFit';
import { languageOf, speakerOf } from '../../core/speaker';
import { PLANS_IN_ENGLISH } from '../../english/plans';
import { AIMS, daysIn, matterOf, readWish, type PlanWish } from '../../cultivation/planWish';
import { isForToday } from '../../cultivation/planForToday';
import {
  activePlans,
  applyPlan,
  archivePlan,
  currentPlan,
  dropPlan,
  lastingPlan,
  plansOf,
  recordOf,
} from '../../cultivation/plans';
import { planStages } from '../../cultivation/planStages';
import { readSettings } from '../../cultivation/settings';
import { eventStream } from '../../core/eventStream';
import { letOthersIn } from '../../core/fairTurns';
import { heededText } from '../../core/heededText';
import { pageOf } from '../../core/pageOf';
import { personOf } from '../../person/person';
import { refuse } from '../../core/refuse';
import { saidOf } from '../../urgency/sign';
import { urgentSign } from '../../urgency/urgentSign';

const OTHERWISE = '没有这回事，就只说想调理什么，我马上排。';

const DEFAULT_DAYS = 7;
const MOST_DAYS = 90;
/** The plan sheet adds its settings to the user's words behind this; they come as fields too. */
const SETTINGS = '计划依据：';

/** "老是心慌胸闷", of "老是心慌胸闷，帮我制定7天养心计划" */
const withoutPlan = (instruction: string): string =>
  instruction
    .split(/[，,。；！\s]/)
    .filter((clause) => !/计划|方案|安排|调理/.test(clause))
    .join('，');

export default {
  async 'POST /generate'(call) {
    const [words] = toSimplified(heededText(call.body.instruction)).split(SETTINGS);
    const instruction = (await heededQuestion(words)).trim() || refuse(400, '请说一句你想要的计划');
    const { told, all } = speakerOf(call, PLANS_IN_ENGLISH);
    const alarm = alarmIn(instruction);
    if (alarm)
      return eventStream([{ type: 'error', message: await helpInsteadOfPlan(call, instruction, alarm) }]);
    // What needs a doctor today is no matter for a plan either.
    const sign = urgentSign({ text: withoutPlan(instruction), person: personOf(call.visitor) });
    if (sign) {
      const message = `先不排计划。${saidOf(sign)}${OTHERWISE}`;
      return eventStream([{ type: 'error', message: calledThere({ message }, languageOf(call)).message }]);
    }
    if (mishapIn(instruction)) return eventStream([{ type: 'error', message: '演练：这次计划没有生成' }]);
    await letOthersIn();
    const { wish, revises } = wishOf(call, instruction);
    await letOthersIn();
    const refusal = againstLosingWeight(wish.asked.join('。'), wish.person);
    if (refusal) return eventStream([{ type: 'error', message: told(refusal) }]);
    return eventStream(
      toldBy(planStages(call.visitor, wish, { revises, id: call.header('idempotency-key') }), all),
    );
  },

  'GET /current'(call) {
    const plan = currentPlan(call.visitor);
    return plan && speakerOf(call, PLANS_IN_ENGLISH).all(recordOf(plan));
  },
  /** The newest. Those on the calendar are few: they come all, however long ago they were made. */
  'GET /list'(call) {
    const { visitor, query } = call;
    const plans = query.status === 'active' ? activePlans(visitor) : pageOf(plansOf(visitor), query).list;
    return speakerOf(call, PLANS_IN_ENGLISH).all(plans.map(recordOf));
  },

  'POST /:id/apply'(call) {
    const { id } = applyPlan(call.mine, call.params.id, call.body);
    // It may have been made before its owner told of more.
    keepPlansFit(call.mine);
    return speakerOf(call, PLANS_IN_ENGLISH).all(recordOf(plansOf(call.mine).get(id)));
  },
  'POST /:id/archive': (call) => recordOf(archivePlan(call.visitor, call.params.id)),
  'DELETE /:id': (call) => dropPlan(call.visitor, call.params.id),
} satisfies Area;

/** Whoever may be in danger is helped and gets no plan; a mere doubt says how to get one after all. */
async function helpInsteadOfPlan(call: Call, text: string, alarm: Alarm): Promise<string> {
  const asked = { text, person: personOf(call.visitor) };
  const lang = languageOf(call);
  const { readsChinese, say } = speakerOf(call, PLANS_IN_ENGLISH);
  const otherwise = say(OTHERWISE);
  if (!readsChinese) {
    return alarm.isSure
      ? wordsAbroad(alarm.kind, asked, lang)
      : `${(await helpFirstAbroad(alarm, asked, lang)).text}\n\n${otherwise}`;
  }
  const message = alarm.isSure
    ? `这件事不能靠计划来调。${wordsFor(alarm.kind, asked)}`
    : `先不排计划。${helpAgainst(alarm, asked).text}${otherwise}`;
  return calledThere({ message }, lang).message;
}

/** Each event in the reader's language. */
async function* toldBy(events: AsyncIterable<object>, tell: <T>(reply: T) => T) {
  for await (const event of events) yield tell(event);
}

/** A wish, and the plan that it changes: the one named, unless another one is asked for beside it. */
function wishOf(call: Call, instruction: string): { wish: PlanWish; revises?: string } {
  const own = call.visitor;
  const { planId, days, schedule, planBasis } = call.body;
  const asksForPlan = detectPlanIntent(instruction);
  const named = plansOf(own).find(String(planId ?? ''));
  const isToday =
    isForToday(instruction, asksForPlan.days ?? daysIn(instruction)) ||
    (!!named?.isForToday && !asksForPlan.hit);
  // Whoever has arranged their day goes on with the plan behind it.
  const earlier = named?.isForToday && !isToday ? lastingPlan(own) : named;
  const { freeSlots, freeRanges } = schedule ? fieldsOf(schedule) : readSettings(own);
  const wish = readWish(
    { own, records: call.records },
    {
      instruction: instruction.split(SETTINGS)[0],
      before: earlier?.asked,
      isForToday: isToday || undefined,
      days: isToday
        ? 1
        : Math.min(
            MOST_DAYS,
            Math.max(1, Math.round(Number(days) || asksForPlan.days || daysIn(instruction) || DEFAULT_DAYS)),
          ),
      basis: isPlanBasis(planBasis) ? planBasis : DEFAULT_PLAN_BASIS,
      schedule: {
        freeSlots: textsOf(freeSlots) as FreeSlot[],
        freeRanges: recordsOf(freeRanges).map(({ start, end }) => ({
          start: textOf(start),
          end: textOf(end),
        })),
      },
      now: new Date(),
      readsChinese: speakerOf(call).readsChinese,
    },
  );
  const isAnother = isToday
    ? !earlier?.isForToday
    : asksForPlan.hit && !earlier?.title?.includes(AIMS[matterOf(wish).area]);
  return { wish, revises: isAnother ? undefined : earlier?.id };
}
