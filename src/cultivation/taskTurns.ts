import { dayNumberOf } from '@/almanac/calendarDays';

/** The days of a round on which a task stands, counted from the day on which it was added. */
export type TaskTurns = { round: number; on: readonly number[] };

const WEEK = 7;
/** More than that, added at once, take turns: nobody does a whole report every day. */
const MOST_AT_ONCE = 6;
const A_DAY = 4;

const NUMBERS = ['', '一', '两', '三', '四', '五', '六'];
const TIMES_A_WEEK = /每[周週]\s*([1-6一二两兩三四五六])(?:\s*[-–—~至到]\s*\d)?\s*[次天]/;
const IN_ENGLISH = /\b(once|twice|(?:([1-6])|three|four|five|six)(?:\s*[-–]\s*\d)? (?:times|days)) a week\b/i;
const ENGLISH = ['', 'once', 'twice', 'three', 'four', 'five', 'six'];

/** "每周 3–4 次" is 3. */
export function timesAWeek(text: string): number | undefined {
  const said = TIMES_A_WEEK.exec(text)?.[1].replace('二', '两').replace('兩', '两');
  if (said) return Number(said) || NUMBERS.indexOf(said);
  const [, words, figure] = IN_ENGLISH.exec(text) ?? [];
  return words ? Number(figure) || ENGLISH.indexOf(words.toLowerCase().split(/[ -]/)[0]) : undefined;
}

/** Whether tasks that are added together share the days. */
export const comeByTurns = (count: number): boolean => count > MOST_AT_ONCE;

const EVERY_DAY = /每[日天晚]|\b(?:daily|every (?:day|night))\b/i;

/** `often` is what tells how often it is done. */
type Added = { name: string; often: string };

/** For each of the tasks that are added together when it comes; undefined for every day. */
export function turnsFor(tasks: readonly Added[]): (TaskTurns | undefined)[] {
  const daily = tasks.filter(({ name }) => EVERY_DAY.test(name)).length;
  const places = Math.max(2, A_DAY - daily);
  const round = comeByTurns(tasks.length) ? Math.ceil((tasks.length - daily) / places) : 1;
  let turn = 0;
  return tasks.map(({ name, often }) => {
    if (EVERY_DAY.test(name)) return undefined;
    const times = timesAWeek(often);
    // The first of them begins today, the next ones a day later each.
    const first = turn++;
    if (times) return { round: WEEK, on: spread(times).map((day) => (day + first) % WEEK) };
    return round > 1 ? { round, on: [first % round] } : undefined;
  });
}

/** As far apart as a week allows. */
const spread = (times: number) =>
  Array.from({ length: times }, (_, index) => Math.floor((index * WEEK) / times));

export function isItsTurn({ round, on }: TaskTurns, { added, day }: Record<'added' | 'day', Date>): boolean {
  return on.includes((dayNumberOf(day) - dayNumberOf(added)) % round);
}
