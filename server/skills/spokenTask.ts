import { parseSkillSchedule, scheduleLabel } from '@/skills/skillTimes';

const DIGITS = '零一二三四五六七八九';

/** "二十五" is 25, and so is "25". */
function numberIn(text: string): number {
  if (/^\d+$/.test(text)) return Number(text);
  const [tens, ones] = text.replace('两', '二').split('十');
  if (ones === undefined) return DIGITS.indexOf(tens);
  return (tens ? DIGITS.indexOf(tens) : 1) * 10 + (ones ? DIGITS.indexOf(ones) : 0);
}

const SPOKEN = '[零一二三四五六七八九十两]';
const NUMBER = `\\d{1,2}|${SPOKEN}{1,3}`;
const MINUTES = `(?:${NUMBER})(?=分)|\\d{2}|${SPOKEN}{2,3}`;
const HALF_OF_DAY = '凌晨|早上|早晨|清晨|上午|中午|下午|傍晚|晚上|夜里|今晚';
const CHINESE_TIME = new RegExp(
  `(${HALF_OF_DAY})?\\s*(${NUMBER})(?:点(钟|整)?(?:(半)|(一刻)|(三刻)|(${MINUTES})分?)?|\\s*[:：]\\s*(\\d{2}))`,
  'g',
);
const ENGLISH_TIME = /\b(\d{1,2})(?::(\d{2}))?\s*([ap])\.?m\b\.?/gi;

const clockTime = (hour: number, minute: number) => scheduleLabel({ hour: hour % 24, minute });

/** Writes each time of day as the 24-hour clock shows it: "晚上九点半" becomes "晚上 21:30", "9 pm" becomes "21:00". */
export function withClockTimes(task: string): string {
  return task
    .replace(ENGLISH_TIME, (_, hours: string, minutes: string | undefined, half: string) =>
      clockTime((Number(hours) % 12) + (/p/i.test(half) ? 12 : 0), Number(minutes ?? 0)),
    )
    .replace(
      CHINESE_TIME,
      (said: string, half = '', hours, isHour, isHalf, isQuarter, isLast, spoken, written) => {
        const hour = numberIn(hours);
        const minute = isHalf ? 30 : isQuarter ? 15 : isLast ? 45 : numberIn(spoken ?? written ?? '0');
        // "多喝一点水" names no hour.
        const isTime = half || isHour || minute || /\d/.test(hours);
        if (!isTime || hour > 24 || minute > 59) return said;
        const isLate = /下午|傍晚|晚上|夜里|今晚/.test(half) ? hour <= 12 : half === '中午' && hour < 11;
        return `${half && `${half} `}${clockTime(isLate ? hour + 12 : hour, minute)}`;
      },
    );
}

const ENGLISH_HOURS: readonly [RegExp, string][] = [
  [/\bmorning|\bbreakfast|\bwake/i, '07:30'],
  [/\bnoon|\blunch/i, '12:30'],
  [/\bevening|\bnight|\bbed/i, '21:30'],
];

/** When the task is due every day, as "07:30"; empty for one that waits to be asked for. */
export function timesOf(task: string): string[] {
  const times = parseSkillSchedule({ trigger_text: task }).map(scheduleLabel);
  if (times.length > 0) return times;
  const meant = ENGLISH_HOURS.filter(([word]) => word.test(task)).map(([, time]) => time);
  if (meant.length > 0) return meant.slice(0, 2);
  return /\bevery ?day\b|\bdaily\b/i.test(task) ? ['09:00'] : [];
}

const LONGEST_NAME = 24;

/** What is to be done, without when and without the asking: "每天早晚提醒我喝安神茶" is about "喝安神茶". */
export function matterOf(task: string): string {
  const matter = task
    .replace(/\d{2}:\d{2}/g, '')
    .replace(
      /每天|每日|天天|每晚|每早|早晚|早上|早晨|清晨|上午|中午|下午|傍晚|晚上|夜里|各一次|准时|按时|定时/g,
      '',
    )
    .replace(/请|麻烦你?|帮我|替我|给我|提醒我?|叫我|记得/g, '')
    .replace(/\b(please|remind me( to| about| of)?|help me( to)?|daily)\b/gi, '')
    .replace(/\b(every|each|in the) ?(day|morning|noon|evening|night)( and (noon|evening|night))?\b/gi, '')
    .replace(/\s+/g, ' ')
    .replace(/(?<=[^\x20-\x7e]) (?=[^\x20-\x7e])/g, '')
    .replace(/( (at|and))+ *$/i, '')
    .replace(/^[\s，。、,.;；!！和在的]+|[\s，。、,.;；!！和在]+$/g, '');
  const name = matter || task;
  const short = [...name].slice(0, /[^\x20-\x7e’]/.test(name) ? LONGEST_NAME : 2 * LONGEST_NAME).join('');
  return short.charAt(0).toUpperCase() + short.slice(1);
}
