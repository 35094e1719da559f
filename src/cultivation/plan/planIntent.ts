import { emergencyIn } from '@/core/emergency/emergencyIn';

const LONGEST = 120;

const ACTION = /生成|制定|制订|定制|给我|帮我|来|做|设计|排|安排|出/;
const PLAN = /计划|方案|安排|日程|作息表|打卡表|课表/;
const DAYS = /(?<![第0-9])([0-9]+)\s*[天日]/;
const WEEKS = /([0-9]+|[一两二三四五六七八九十])\s*(周|个?星期)|半个月|一个月/;
/** "第3天" names a day, not a number of days. */
const ORDINAL = /第\s*[0-9]+\s*天/g;

export type PlanIntent = { hit: boolean; /** From 1 to 30. */ days?: number };

/** Whether a sentence asks for a plan of several days. */
export function detectPlanIntent(text: string): PlanIntent {
  const said = text.trim();
  const span = said.replace(ORDINAL, '');
  const asksForPlan = PLAN.test(said) || DAYS.test(span) || WEEKS.test(span);
  if (said.length > LONGEST || !ACTION.test(said) || !asksForPlan) return { hit: false };
  // No plan helps somebody who needs help now.
  if (emergencyIn(said)) return { hit: false };
  const days = Number(DAYS.exec(span)?.[1]);
  return days >= 1 && days <= 30 ? { hit: true, days } : { hit: true };
}
