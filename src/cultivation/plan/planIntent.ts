import { alarmIn } from '@/hearing/danger/alarmIn';
import { inSimplified } from '@/hearing/chinese/inSimplified';
import { isJapanese } from '@/hearing/japanese/isJapanese';
import { asksForPlanAbroad, planDaysAbroad } from '@/hearing/wishes/wishAbroad';

const LONGEST = 120;
const MOST_DAYS = 30;

const MAKE = '生成|制定|制订|定制|设计|安排|做|排|出|来|写|列|弄';
/** That of a treatment is made by doctors. */
const TREATMENT =
  '治疗|化疗|放疗|手术|用药|服药|吃药|停药|换药|透析|接种|打针|疫苗|试管|促排|保胎|胰岛素|激素|抗凝|靶向|移植|介入|随访|复查|复诊|住院';
const PLAN = `(?<!(?:${TREATMENT})的?)(?:计划|方案|日程|作息表|打卡表|课表|安排)`;
const MEASURE = '(?:一下|一?[个份套张])';
/** What has been done tells of it: "给我改了", "做完了". */
const IS_DONE = '(?:好|完|出来)?(?:了|过)|得|不';
const LENGTH = '(?:[0-9]+\\s*[天日]|(?:[0-9]+|[一两二三四五六七八九十])\\s*(?:周|个?星期)|半个月|一个月)';

/** "帮我做个养胃计划", "给我一份方案"; not "给我看看方案", "护士给我改了方案" or "给我做的方案". */
const FOR_ME = `[帮给替为]我(?!们?[^，]{0,3}(?:${IS_DONE}|的(?=${PLAN})))(?!.{0,2}[看查讲说问解分算]|.*(?:删|取消|停))`;
const WISHES = [
  `${FOR_ME}.*${PLAN}`,
  // "减肥计划帮我做一个"
  `${PLAN}.{0,4}${FOR_ME}.{0,2}(?:(?:${MAKE}|整|定)${MEASURE}?$|${MEASURE})`,
  `${PLAN}[^了]{0,2}来${MEASURE}`,
  // "帮我把明天安排一下", "帮我安排第12天"
  `(?:${FOR_ME}.{0,99}|^(?:请|再)*)(?:安排|排)(?:一下|第?[0-9]|${LENGTH}|[明今后下本这])`,
  `(?:生成|制定|制订|定制|设计)(?!${IS_DONE}|的).{0,99}${PLAN}`,
  `(?:做|排|出|来|安排|写|列|想要|需要|我要)(?:${MEASURE}|${LENGTH})(?!.{0,99}了).{0,99}${PLAN}`,
  `(?:${FOR_ME}.{0,2}|^(?:请|再|先|我?想|我?要)*(?:${MAKE}))(?:${MEASURE}|接下来|未来)*\\s*${LENGTH}(?!\\s*[了前没还都多后以])(?!.{0,99}[吗？?])`,
].map((wish) => new RegExp(wish));

/** "医生给我换方案" asks for nothing; "按医生说的给我做个计划" does. */
const BY_OTHERS =
  /(?<![按照用听问找请给帮替为跟]|根据)(?:医生|大夫|医院|护士长?|护工|主任|主治|专家|教练|中医|西医|社区|公司|单位|领导|老板|学校|[药医养复理疗老]师)(?:们|今天|昨天|上周|刚刚?|又|已经|都|还|也|要|想|会|准备|重新|说要|让|叫)*(?:我|[给帮替为]|做|出|排|安排|制定|设计|定制|开)/;

const DAYS = /(?<![第0-9])([0-9]+)\s*[天日]/;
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

function wishInChinese(said: string): Wish | undefined {
  const asks = said
    .split(/[，。！？；,!?;\n]/)
    .some((clause) => !BY_OTHERS.test(clause) && WISHES.some((wish) => wish.test(clause)));
  return asks ? { days: Number(DAYS.exec(said.replace(ORDINAL, ''))?.[1] ?? 0) } : undefined;
}

const wishAbroad = (said: string): Wish | undefined =>
  asksForPlanAbroad(said) ? { days: planDaysAbroad(said) } : undefined;
