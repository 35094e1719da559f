import { isJapanese } from '@/hearing/japanese/isJapanese';
import { toldAbroad } from '@/hearing/unfit/toldAbroad';
import type { PlanGenerateRequest } from '@/cultivation/plan/planStream';
import { matterAbroad, paceAbroad, planDaysAbroad, type Pace } from '@/hearing/wishes/wishAbroad';
import type { WishMatter } from '@/hearing/wishes/wishWords';
import { personAsked, type Asker, type Person } from '../person/person';
import { gateFor, type Gate } from '../advice/gate';
import { findTopic, type FoundTopic } from '../topics/findTopic';
import type { Area, Topic } from '../topics/topic';
import { untoldTo } from '../person/untoldTo';
import type { FreeHours } from './planHours';
import { isRefusal, unwantedIn, type Unwanted } from './unwanted';

export type PlanBasis = NonNullable<PlanGenerateRequest['planBasis']>;

export type PlanWish = {
  /** All that was said for it, also for the plan that it revises. */
  asked: readonly string[];
  days: number;
  basis: PlanBasis;
  schedule: FreeHours;
  pace: Pace;
  /** So many were done for the same matter lately: it goes on from there. */
  weeksBefore?: number;
  unwanted: readonly Unwanted[];
  /** What its owner does today: the plan that goes on stays as it is. */
  isForToday?: boolean;
  person: Person;
  gate: Gate;
  /** Where it is known without listening to what was said. */
  matter?: Matter;
  now: Date;
  /** What is advised on a single matter is written for those alone. */
  readsChinese: boolean;
};

type Wished = Pick<PlanWish, 'days' | 'basis' | 'schedule' | 'now' | 'readsChinese' | 'isForToday'> & {
  instruction: string;
  /** What was said for the plan that is revised. */
  before?: readonly string[];
};

/** What plans are called by what they are for: "7天舒心计划". */
export const AIMS: Record<Area, string> = {
  sleep: '安睡',
  food: '脾胃',
  mood: '舒心',
  movement: '强身',
  body: '健康',
};

const COUNTS = new Map(Object.entries({ 半: 0.5, 一: 1, 两: 2, 三: 3, 四: 4 }));
const UNITS = new Map(Object.entries({ 天: 1, 周: 7, 星期: 7, 月: 30 }));
const LENGTH = `(?<![第\\d])(\\d+|${[...COUNTS.keys()].join('|')}) ?个?(${[...UNITS.keys()].join('|')})`;
const LENGTH_OF_PLAN = new RegExp(`${LENGTH}[^，。,.]{0,12}(?:计划|方案|安排)`);

/** How long a plan is to be, where the app has not counted its days: "两周的计划". */
export function daysIn(said: string): number | undefined {
  const [count, unit] = LENGTH_OF_PLAN.exec(said)?.slice(1) ?? [];
  return unit ? Math.ceil((COUNTS.get(count) ?? Number(count)) * UNITS.get(unit)!) : planDaysAbroad(said);
}

const GENTLER = /温和|轻松|轻一?点|简单|太难|太累|太多|少一?点|慢一?点/;
const HARDER = /加强|强度?[高大]|强一?点|难一?点|多一?点|不够/;

const paceIn = (said: string): Pace => (GENTLER.test(said) ? -1 : HARDER.test(said) ? 1 : paceAbroad(said));

export function readWish(asker: Asker, { instruction, before = [], ...wish }: Wished): PlanWish {
  const asked = [...before, instruction];
  const said = asked.join('。');
  const person = personAsked(asker)('本人', said);
  return {
    ...wish,
    asked,
    person,
    unwanted: unwantedIn(asked),
    pace: before.length ? paceIn(instruction) : 0,
    // Whoever wants the seasons alone still has their allergies.
    gate: gateFor(person, [said, wish.basis === 'solar' ? '' : (person.constitution ?? '')], {
      untold: untoldTo(asker.own, [...asked, ...(person.said ?? [])]),
    }),
  };
}

/** What the wish is about: the last thing said that names a matter. */
export function matterOf({ asked, person, matter }: Pick<PlanWish, 'asked' | 'person' | 'matter'>): Matter {
  if (matter) return matter;
  const matters = asked.map((said, index): Matter | undefined => {
    const about = withTopicWords(withoutUnfit(said));
    const area = AREAS.find(([, words]) => words.test(about))?.[0];
    // "再温和一点" changes a plan, and not what it is about.
    if (index && !area && (paceIn(said) || isRefusal(said))) return undefined;
    return planCalled(about, topicWished(about, person)) ?? (area && { area });
  });
  return matters.findLast((matter) => matter) ?? { area: 'body' };
}

/** "帮我制定七天的…计划" itself sounds like a complaint that has lasted for a week. */
const FRAME = new RegExp(
  '(?:(?<!请|麻烦你?|能不能|可以|想要?|要|再|重新|澄岚|[帮给替为]我们?)(?:请|麻烦你?|能不能|可以|想要?|要|再|重新|澄岚|[帮给替为]我们?)*' +
    '(?:(?:生成|制[定订]|定制|设计|安排|[做排来出](?=[\\d一两二三四五六七八九十半几个份套]))(?:一下)?|(?<=我们?))' +
    '(?:一?[个份套]|(?:\\d+|[一两二三四五六七八九十半几]+)\\s*个?(?:[天日周月]|星期)的?|的)*)' +
    '|的?(?<!养生|调理|健康|修炼)(?:养生|调理|健康|修炼)*(?:计划|方案|日程|作息表|打卡表|课表)',
  'g',
);
const IS_PLAN = /计划|方案|日程|作息表|打卡表|课表/;

/** "睡不好，帮我做个护眼计划" is for the eyes: what the plan is called counts before what else is told. */
function topicWished(about: string, { group }: Person): FoundTopic | undefined {
  const topicOf = (said: string) => {
    const rest = said.replace(FRAME, '').trim();
    return rest ? findTopic(rest, group) : undefined;
  };
  const name = about.split(MARKS).find((part) => IS_PLAN.test(part));
  const named = name && topicOf(name);
  return named && name.includes(named.word) ? named : topicOf(about);
}

type Matter = { area: Area; topic?: Topic };

/** "给我一个舒心计划" says what it is for by our own name; "控制血糖的健康计划" names a complaint beside it. */
function planCalled(about: string, found: FoundTopic | undefined): Matter | undefined {
  const area = (Object.keys(AIMS) as Area[]).find((one) =>
    new RegExp(`${AIMS[one]}的?(?:计划|方案)`).test(about),
  );
  if (!area || (found && about.includes(found.word))) return found;
  return (area !== 'body' && findTopic(TOPIC_WORDS[area])) || { area };
}

const CANNOT_HAVE = /过敏|不能吃|不吃|忌口/;
/** In Thai a blank stands between two thoughts. */
const MARKS = /(?<=[，。；！,.;!?،؛؟、\n]|\p{Script=Thai} )/u;

/** "我对大豆过敏，调理肠胃" is about the bowels. */
function withoutUnfit(said: string): string {
  const rest = said
    .split(MARKS)
    .filter((part) => !CANNOT_HAVE.test(part) && !isRefusal(part) && !tellsOfFood(part));
  return rest.some((part) => /\p{L}/u.test(part)) || isRefusal(said) ? rest.join('') : said;
}

function tellsOfFood(part: string): boolean {
  const { foods, unknown } = toldAbroad(part);
  return foods.length + unknown.length > 0;
}

/** The topics are known by their Chinese words. */
const TOPIC_WORDS: Record<WishMatter, string> = {
  sleep: '睡眠，失眠',
  food: '肠胃，消化不良',
  mood: '压力，心情，焦虑',
  movement: '运动，锻炼',
};

function withTopicWords(about: string): string {
  const isChinese = /\p{Script=Han}/u.test(about) && !isJapanese(about);
  const matter = isChinese ? undefined : matterAbroad(about);
  return matter ? `${about}，${TOPIC_WORDS[matter]}` : about;
}

const AREAS: readonly (readonly [Area, RegExp])[] = [
  ['sleep', /睡|眠/],
  ['food', /胃|肠|饮食|食疗/],
  ['mood', /情绪|压力|心情/],
  ['movement', /运动|锻炼|健身|强身|体能/],
];
