import type { CultivationPlan } from '@/cultivation/plan/cultivationPlan';
import type { PlanStage, PlanStreamEvent } from '@/cultivation/plan/planStream';
import { FREE_SLOTS } from '@/cultivation/cultivationSettings';
import { calendarsOf } from '../calendar/calendars';
import { currentTerm } from '@/almanac/solarTerms';
import { wait } from '../core/pace';
import type { OwnRecords } from '../core/records';
import { makePlan } from './makePlan';
import { AIMS, matterOf, type PlanWish } from './planWish';
import { planForToday } from './planForToday';
import { weeksDone } from './planSoFar';
import { dropPlan, plansOf, recordOf } from './plans';

export const PLAN_PACE = { stageMs: 900 };

type Step = {
  agent: string;
  title: string;
  /** What it is at, and what it has found. */
  detail: string;
  finds: (wish: PlanWish, plan: CultivationPlan) => string;
};

/** What each ground of a plan has found out about the person. */
const GROUNDS: Record<PlanWish['basis'], (person: PlanWish['person']) => string> = {
  inquiry: ({ constitution }) =>
    constitution
      ? `上次探询的结论是${constitution}，量按这个来定`
      : '档案里还没有体质结论，先按平和的底子安排',
  state: ({ state }) =>
    state
      ? `最近的状态：精 ${state.jing}、气 ${state.qi}、神 ${state.shen}，先照顾最低的一样`
      : '还没有测量过，先按平和的底子安排',
  ziwu: () => '这次按十二时辰排，每件事落在它的经络当令的时候',
  solar: () => '按你的意思，这次不看体质和体征，只避开你的忌口',
};

const STEPS: readonly Step[] = [
  {
    agent: '任务规划师',
    title: '解析指令并拆解计划骨架',
    detail: '在读你的要求',
    finds: (wish) =>
      wish.isForToday
        ? '目标：把今天剩下的时间排好'
        : `目标：${AIMS[matterOf(wish).area]}；周期 ${wish.days} 天，每天四件小事`,
  },
  {
    agent: '体质辨识师',
    title: '读取生命档案辨识体质',
    detail: '在翻你的生命档案',
    finds: (wish) => GROUNDS[wish.basis](wish.person),
  },
  {
    agent: '时令节气师',
    title: '推算节气与五运六气',
    detail: '在看这几天的天时',
    finds: ({ now }) => {
      const { name, nextName, daysToNext } = currentTerm(now);
      return `眼下是${name}，${calendarsOf(now).wuyun.parts.extra}当令，${daysToNext} 天后到${nextName}`;
    },
  },
  {
    agent: '作息可行性师',
    title: '分析作息与空闲时段',
    detail: '在找你有空的时候',
    finds: ({ basis, schedule: { freeSlots, freeRanges } }) => {
      const free = [
        ...freeRanges.map(({ start, end }) => `${start}–${end}`),
        ...freeSlots.flatMap((slot) => (Object.hasOwn(FREE_SLOTS, slot) ? [FREE_SLOTS[slot].label] : [])),
      ];
      return basis === 'ziwu'
        ? '任务跟着时辰走，三餐时间不动'
        : `任务放在${free.join('、') || '晚间'}，三餐时间不动`;
    },
  },
  {
    agent: '方案设计师',
    title: '逐日生成可执行任务',
    detail: '在一天一天地写',
    finds: ({ days }, { dayList = [] }) =>
      `写好了：${days} 天，共 ${dayList.flatMap(({ tasks }) => tasks).length} 项`,
  },
  {
    agent: '审核校订师',
    title: '校订禁忌冲突与强度',
    detail: '在逐条核对禁忌',
    finds: (_, { reviewNotes = [] }) => reviewNotes[0],
  },
];

type Making = {
  /** The plan that it changes. */
  revises?: string;
  /** The plan's id. Whoever asks again under it hears of the same plan. */
  id?: string;
};

/** So many that were never put on the calendar are kept: their buttons still stand in the talks. */
const DRAFTS_KEPT = 20;

const REPLACED = '你又要了一份新计划，这一份不再写了';

/**
 * The making of a plan as the app follows it. It is kept from the beginning: an app that is closed meanwhile finds it
 * again. Whoever asks for another one meanwhile gets that one alone.
 */
export async function* planStages(
  own: OwnRecords,
  wish: PlanWish,
  { revises, id }: Making = {},
): AsyncGenerator<PlanStreamEvent> {
  const kept = (id && plansOf(own).find(id)) || keepPlan(own, wish, { revises, id });
  const { plan } = recordOf(kept);
  const begun = Date.parse(kept.created_at);
  let stages: PlanStage[] = STEPS.map(({ agent, title }, index) => ({
    id: `s${index + 1}`,
    agent,
    title,
    status: 'pending',
  }));
  yield { type: 'stages', stages };
  for (const [index, { detail, finds }] of STEPS.entries()) {
    yield { type: 'stage', stage: { ...stages[index], status: 'running', detail } };
    await wait(Math.max(0, begun + (index + 1) * PLAN_PACE.stageMs - Date.now()));
    if (!plansOf(own).find(kept.id)) return yield { type: 'error', message: REPLACED };
    const found = finds(wish, plan);
    yield { type: 'log', stageId: stages[index].id, text: found };
    stages = stages.with(index, { ...stages[index], status: 'done', detail: found });
    yield { type: 'stage', stage: stages[index] };
    yield { type: 'progress', percent: Math.round(((index + 1) / STEPS.length) * 95) };
  }
  yield { type: 'result', plan, stages };
  yield { type: 'saved', planId: kept.id };
}

function keepPlan(own: OwnRecords, wish: PlanWish, { revises, id }: Making) {
  const { asked, basis, isForToday } = wish;
  const weeksBefore = weeksDone(own, wish);
  const plan = isForToday ? planForToday(own, wish) : makePlan({ ...wish, weeksBefore });
  const { title, days } = plan;
  dropDrafts(own, new Date());
  return plansOf(own).put(
    { status: 'draft', title, days, plan, asked, basis, isForToday, revises, weeksBefore },
    { id },
  );
}

/** Drops the draft that is still being written, and the oldest of the others. */
function dropDrafts(own: OwnRecords, now: Date) {
  const isUnfinished = ({ created_at }: { created_at: string }) =>
    Math.max(0, now.getTime() - Date.parse(created_at)) < STEPS.length * PLAN_PACE.stageMs;
  const drafts = plansOf(own).list({ with: { status: 'draft' } });
  const kept = drafts.filter((draft) => !isUnfinished(draft)).slice(0, DRAFTS_KEPT - 1);
  for (const draft of drafts) if (!kept.includes(draft)) dropPlan(own, draft.id);
}
