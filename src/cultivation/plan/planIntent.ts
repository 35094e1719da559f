import { alarmIn } from '@/hearing/danger/alarmIn';
import { inSimplified } from '@/hearing/chinese/inSimplified';
import { isJapanese } from '@/hearing/japanese/isJapanese';
import { asksForPlanAbroad, planDaysAbroad } from '@/hearing/wishes/wishAbroad';

const LONGEST = 120;
const MOST_DAYS = 30;

const ACTION = /生成|制定|制订|定制|给我|帮我|来(?!不及)|做|设计|排|安排|出(?!来)/;
/** That of a treatment is made by doctors. */
const PLAN =
  /(?<!(?:治疗|化疗|放疗|手术|用药|降压|降糖|透析|接种|试管|保胎)的?)(?:计划|方案|日程|作息表|打卡表|课表)/;
/** "医生给我换了方案" asks for nothing; "按医生说的给我做个计划" does. */
const BY_OTHERS = /(?:医生|医院|大夫|公司|单位|领导|老板|学校|老师)(?!说|建议|让|要求|交代)|来不及/;
/** Others arrange things too: "医生安排我住院". */
const TO_ARRANGE = /(?<!医生|医院|单位|公司|领导|老板|学校|老师|[他她已都])安排(?!了|在|我|他|她|上|得)/;
const DAYS = /(?<![第0-9])([0-9]+)\s*[天日]/;
const WEEKS = /([0-9]+|[一两二三四五六七八九十])\s*(周|个?星期)|半个月|一个月/;
/** "咳嗽3天了，帮我看看" tells how long something has lasted: only what is to be made has a length that counts. */
const MADE_FOR = new RegExp(
  `(?:生成|制定|制订|定制|设计|做|排|来|出|给我)(?:一下|接下来|未来|一?[个份套])*\\s*(?:${DAYS.source}|${WEEKS.source})(?!\\s*[了前没还都])`,
);
/** "第3天" names a day, not a number of days. */
const ORDINAL = /第\s*[0-9]+\s*天/g;

export type PlanIntent = { hit: boolean; /** From 1 to 30. */ days?: number };

/** Whether a sentence asks for a plan of several days. */
export function detectPlanIntent(text: string): PlanIntent {
  const said = text.trim();
  if (said.length > LONGEST) return { hit: false };
  // "3日前から頭痛が出ています" has the characters of a Chinese wish, and is none.
  const lines = said.split('\n').filter((line) => !isJapanese(line));
  const wish = wishInChinese(inSimplified(lines.join('\n'))) ?? wishAbroad(said);
  // No plan helps somebody who needs help now.
  if (!wish || alarmIn(said)?.isSure) return { hit: false };
  const { days = 0 } = wish;
  return days >= 1 && days <= MOST_DAYS ? { hit: true, days } : { hit: true };
}

type Wish = { days?: number };

/** Whether somebody is to make one: "计划做完了" tells of it. */
function asksToMakePlan(clause: string): boolean {
  const [before, ...after] = clause.split(ACTION);
  return after.length > 0 && !BY_OTHERS.test(before) && PLAN.test(clause.slice(before.length));
}

function wishInChinese(said: string): Wish | undefined {
  const span = said.replace(ORDINAL, '');
  const asksForPlan =
    said.split(/[，。！？；,!?;\n]/).some(asksToMakePlan) || TO_ARRANGE.test(said) || MADE_FOR.test(span);
  return ACTION.test(said) && asksForPlan ? { days: Number(DAYS.exec(span)?.[1] ?? 0) } : undefined;
}

const wishAbroad = (said: string): Wish | undefined =>
  asksForPlanAbroad(said) ? { days: planDaysAbroad(said) } : undefined;
