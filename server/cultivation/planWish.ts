import { parseBirthText } from '@/almanac/birthText';
import { unfitFor, type Unfit } from '@/core/unfit/unfitFor';
import type { PlanGenerateRequest } from '@/cultivation/plan/planStream';
import { ageOf } from '@/store/customers/archive/customer';
import type { Profile } from '../archive/profile';
import { personAsked, type Person } from '../assistant/person';
import { findTopic } from '../assistant/topics/findTopic';
import type { Area, Group, Topic } from '../assistant/topics/topic';
import type { OwnRecords } from '../core/records';
import type { FreeHours } from './planHours';

export type PlanBasis = NonNullable<PlanGenerateRequest['planBasis']>;

/** Less or more than the plan before. */
export type Pace = -1 | 0 | 1;

export type PlanWish = {
  /** All that was said for it, also for the plan that it revises. */
  asked: readonly string[];
  days: number;
  basis: PlanBasis;
  schedule: FreeHours;
  pace: Pace;
  person: Person;
  unfit: Unfit;
  now: Date;
  /** What is advised on a single matter is written for those alone. */
  readsChinese: boolean;
};

type Wished = Pick<PlanWish, 'days' | 'basis' | 'schedule' | 'now' | 'readsChinese'> & {
  instruction: string;
  /** What was said for the plan that is revised. */
  before?: readonly string[];
};

const COUNTS = new Map(
  Object.entries({
    半: 0.5,
    'half a': 0.5,
    一: 1,
    one: 1,
    a: 1,
    两: 2,
    two: 2,
    三: 3,
    three: 3,
    四: 4,
    four: 4,
  }),
);
const UNITS = new Map(Object.entries({ 天: 1, day: 1, 周: 7, 星期: 7, week: 7, 月: 30, month: 30 }));
const LENGTH = `(?<![第\\d])(\\d+|${[...COUNTS.keys()].join('|')})[ -]?个?(${[...UNITS.keys()].join('|')})`;
const LENGTH_OF_PLAN = new RegExp(`${LENGTH}[^，。,.]{0,12}(?:计划|方案|安排|plan)|plan for ${LENGTH}`, 'i');

/** How long a plan is to be, where the app has not counted its days: "两周的计划", "a 5-day plan". */
export function daysIn(said: string): number | undefined {
  const [count, unit] = LENGTH_OF_PLAN.exec(said.toLowerCase())?.slice(1).filter(Boolean) ?? [];
  return (unit && Math.ceil((COUNTS.get(count) ?? Number(count)) * UNITS.get(unit)!)) || undefined;
}

const GENTLER = /温和|轻松|轻一?点|简单|太难|太累|太多|少一?点|慢一?点|gentle|easier|lighter|less/i;
const HARDER = /加强|强度?[高大]|强一?点|难一?点|多一?点|不够|harder|more/i;

const paceIn = (said: string): Pace => (GENTLER.test(said) ? -1 : HARDER.test(said) ? 1 : 0);

const WORDS_FOR: Record<Group, string> = { child: '孩子', elder: '老人', expecting: '怀孕' };

export function readWish(own: OwnRecords, { instruction, before = [], ...wish }: Wished): PlanWish {
  const asked = [...before, instruction];
  const said = asked.join('。');
  const person = personAsked(own, '本人', said);
  const { name, group, health, constitution } = person;
  const birth = !name && health !== undefined && own.one<Profile>('profile').read()?.birth_time;
  const born = birth ? parseBirthText(birth) : null;
  return {
    ...wish,
    asked,
    person,
    pace: before.length ? paceIn(instruction) : 0,
    unfit: unfitFor({
      words: [
        said,
        health ?? '',
        group ? WORDS_FOR[group] : '',
        // Whoever wants the seasons alone still has their allergies.
        wish.basis === 'solar' ? '' : (constitution ?? ''),
      ],
      age: born ? ageOf(born.iso, wish.now) : undefined,
    }),
  };
}

/** What the wish is about: the last thing said that names a matter. */
export function matterOf({ asked, person }: Pick<PlanWish, 'asked' | 'person'>): Matter {
  const matters = asked.map((said): Matter | undefined => {
    const wish = said.replace(CANNOT_HAVE, '');
    const about = /\p{L}/u.test(wish) ? wish : said;
    const area = AREAS.find(([, words]) => words.test(about))?.[0];
    return findTopic(about, person.group) ?? (area && { area });
  });
  return matters.findLast((matter) => matter) ?? { area: 'body' };
}

type Matter = { area: Area; topic?: Topic };

/** "我对大豆过敏，调理肠胃" is about the bowels. */
const CANNOT_HAVE = /[^，。；！]*(?:过敏|不能吃|不吃|忌口)[^，。；！]*/g;

const AREAS: readonly (readonly [Area, RegExp])[] = [
  ['sleep', /睡|眠|sleep/i],
  ['food', /胃|肠|饮食|食疗|eat|diet|digest/i],
  ['mood', /情绪|压力|心情|stress|mood/i],
  ['movement', /运动|锻炼|健身|强身|体能|exercise|fit/i],
];
