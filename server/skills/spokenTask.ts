/*
 * Finds the short name of a task by cutting away times, phrases of asking and the punctuation left
 * at the ends.
 */
import { withoutAskingAbroad } from '@/hearing/reminders/remindersAbroad';
import { withoutTimes } from '@/skills/spokenTimes';

/**
 * Counted for names with Chinese characters; plain ASCII ones get twice as many, 48.
 */
const LONGEST_NAME = 24;

/** What is to be done, without when and without the asking: "每天早晚提醒我喝安神茶" is about "喝安神茶". */
export function matterOf(task: string): string {
  const matter = withoutTimes(withoutAskingAbroad(task))
    .replace(
      /每天|每日|天天|每晚|每早|早晚|早上|早晨|清晨|上午|中午|下午|傍晚|晚上|夜里|各一次|准时|按时|定时/g,
      '',
    )
    .replace(/请|麻烦你?|帮我|替我|给我|提醒我?|叫我|记得/g, '')
    .replace(/\b(please|remind me( to| about| of)?|help me( to)?|daily)\b/gi, '')
    .replace(/\b(every|each|in the) ?(day|morning|noon|evening|night)( and (noon|evening|night))?\b/gi, '')
    .replace(/\s+/g, ' ')
    .replace(/(?<=[\p{sc=Han}，。、；！]) (?=\p{sc=Han})/gu, '')
    .replace(/( (at|and))+ *$/i, '')
    .replace(/^[\s，。、,.;；!！和在的]+|[\s，。、,.;；!！和在]+$/g, '');
  // A task made only of times and asking, such as "每天提醒我", leaves nothing, so the whole task
  // becomes the name.
  const name = matter || task;
  // Spreading cuts between code points, so a character made of two UTF-16 units is not split.
  const short = [...name].slice(0, /[^\x20-\x7e’]/.test(name) ? LONGEST_NAME : 2 * LONGEST_NAME).join('');
  return short.charAt(0).toUpperCase() + short.slice(1);
}
