import { withoutAskingAbroad } from '@/hearing/reminders/remindersAbroad';

import { saidAtTimes, withoutTimes, type SkillReminderTime } from './spokenTimes';

const LONGEST_NAME = 24;

const withoutAsking = (said: string): string =>
  withoutAskingAbroad(said)
    .replace(
      /每天|每日|天天|每晚|每早|早晚|早上|早晨|清晨|上午|中午|下午|傍晚|晚上|夜里|各一次|准时|按时|定时/g,
      '',
    )
    .replace(/请|麻烦你?|帮我|替我|给我|提醒我?|叫我|记得/g, '')
    .replace(/\b(please|remind me( to| about| of)?|help me( to)?|daily)\b/gi, '')
    .replace(/\b(every|each|in the) ?(day|morning|noon|evening|night)( and (noon|evening|night))?\b/gi, '')
    .replace(/\s+/g, ' ')
    .replace(/(?<=[\p{sc=Han}，。、；！]) (?=\p{sc=Han})/gu, '')
    .replace(/(?<! (?:at|and))(?: (?:at|and))+ *$/i, '')
    .replace(/^[\s，。、,.;；!！和在的]+|(?<![\s，。、,.;；!！和在])[\s，。、,.;；!！和在]+$/g, '');

function asName(matter: string): string {
  const short = [...matter].slice(0, /[^\x20-\x7e’]/.test(matter) ? LONGEST_NAME : 2 * LONGEST_NAME).join('');
  return short.charAt(0).toUpperCase() + short.slice(1);
}

/** What is to be done, without when and without the asking: "每天早晚提醒我喝安神茶" is about "喝安神茶". */
export const matterOf = (task: string): string =>
  asName(withoutAsking(withoutTimes(withoutAskingAbroad(task))) || task);

export type Due = { /** What it is called. */ name: string; /** In the user's own words. */ said?: string };

/**
 * What is due at one of several times: "每天早上八点吃降压药，晚上十点吃安眠药" tells two matters. Nothing where all of them
 * are for the same; the whole sentence where it isn't clear which is for which.
 */
export function dueAt(task: string, { hour, minute }: SkillReminderTime): Due | undefined {
  const { before, times } = saidAtTimes(task);
  let last = '';
  // "早上8点和晚上8点吃药": what follows the second is for both.
  const matters = times
    .map(({ then }) => withoutAsking(then))
    .reduceRight<string[]>((all, matter) => {
      last = matter || last;
      return [last, ...all];
    }, []);
  if (new Set(matters).size < 2) return undefined;
  const isClear = !withoutAsking(before) && matters.every((matter) => matter);
  const at = times
    .map((time, index) => ({ ...time, name: matters[index], said: withoutAsking(time.then) && time.told }))
    .filter((time) => time.hour === hour && time.minute === minute);
  if (!isClear || !at.length) return { name: task };
  const joined = (key: 'name' | 'said') =>
    at
      .map((due) => due[key].replace(/(?<![\s，。、,;；])[\s，。、,;；]+$/, ''))
      .filter(Boolean)
      .join('，');
  return { name: asName(joined('name')), said: joined('said') };
}
