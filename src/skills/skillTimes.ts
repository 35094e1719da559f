import type { Skill } from './skillRecords';

/** A time of every day, on the device's clock. */
export interface SkillReminderTime {
  hour: number;
  minute: number;
}

const MOST_TIMES = 2;

/** A clock time, with the word before it that makes it one of the second half of the day. */
const CLOCK_TIME = /(下午|傍晚|晚上|夜里|今晚)?\s*(\d{1,2})\s*[:：]\s*(\d{2})/g;

const WORDS: readonly [RegExp, SkillReminderTime][] = [
  [/早|晨|起床/, { hour: 7, minute: 30 }],
  [/午休|中午|午后|午饭/, { hour: 12, minute: 30 }],
  [/晚|夜|睡前|睡觉/, { hour: 21, minute: 30 }],
];
const DAILY = /每日|每天|天天|按日|日日/;

const minuteOfDay = ({ hour, minute }: SkillReminderTime) => hour * 60 + minute;

/** When a skill reminds of itself: the times that its words name, else those of morning, noon and evening. */
export function parseSkillSchedule({
  trigger_text,
  summary,
  name,
}: Partial<Pick<Skill, 'trigger_text' | 'summary' | 'name'>>): SkillReminderTime[] {
  const text = [trigger_text, summary, name].filter(Boolean).join(' ');
  const named = [...text.matchAll(CLOCK_TIME)]
    .map(([, half, hours, minutes]) => {
      const hour = Number(hours);
      return { hour: half && hour >= 1 && hour <= 11 ? hour + 12 : hour, minute: Number(minutes) };
    })
    .filter(({ hour, minute }) => hour < 24 && minute < 60);
  if (named.length > 0) return firstOf(named);
  const meant = WORDS.filter(([word]) => word.test(text)).map(([, time]) => time);
  if (meant.length > 0) return firstOf(meant);
  return DAILY.test(text) ? [{ hour: 9, minute: 0 }] : [];
}

function firstOf(times: readonly SkillReminderTime[]): SkillReminderTime[] {
  const different = new Map(times.map((time) => [minuteOfDay(time), time]));
  return [...different.values()].slice(0, MOST_TIMES).sort((a, b) => minuteOfDay(a) - minuteOfDay(b));
}

/** "07:30" */
export const scheduleLabel = ({ hour, minute }: SkillReminderTime): string =>
  [hour, minute].map((part) => String(part).padStart(2, '0')).join(':');
