import { asClock } from '@/almanac/clock';

import type { Skill } from './skillRecords';
import { courseDaysIn, notDailyIn } from './dailyOrNot';
import { spokenTimes, type SkillReminderTime } from './spokenTimes';

type Told = Partial<Pick<Skill, 'trigger_text' | 'summary' | 'name'>>;

/** The first text of a skill that names a time. */
const timesNamed = ({ trigger_text, summary, name }: Told): SkillReminderTime[] =>
  [trigger_text, summary, name].map((text) => spokenTimes(text ?? '')).find((times) => times.length > 0) ??
  [];

/** When a skill reminds of itself every day; never, where it is due once or on some days alone. */
export const parseSkillSchedule = (skill: Told): SkillReminderTime[] =>
  unlikeEveryDay(skill) ? [] : timesNamed(skill);

/** Asks for a time, but perhaps not for that of every day: the words that say so, such as "每周一". */
export function unlikeEveryDay(skill: Told): string | undefined {
  const said = [skill.trigger_text, skill.name, skill.summary].flatMap((text) => text || []);
  const asks = /提醒|叫我|通知我|remind|wake/i.test(said[0] ?? '') || timesNamed(skill).length > 0;
  return asks ? notDailyIn(said) : undefined;
}

/** For how many days a skill reminds; missing where it has no end. */
export const courseDays = ({ trigger_text, name, summary }: Told): number | undefined =>
  [trigger_text, name, summary].map((text) => courseDaysIn(text ?? '')).find(Boolean);

/** What is left of a course that began when its skill was switched on; missing where it has no end. */
export function courseLeft(skill: Skill, now = new Date()): Date[] | undefined {
  const days = courseDays(skill);
  if (!days) return undefined;
  // Without a beginning nobody knows the end: then it does not ring.
  const begin = new Date(skill.enabled_at ?? skill.created_at ?? NaN);
  return parseSkillSchedule(skill)
    .flatMap(({ hour, minute }) => {
      const isPast = hour * 60 + minute < begin.getHours() * 60 + begin.getMinutes();
      const first = begin.getDate() + Number(isPast);
      return Array.from(
        { length: days },
        (_, day) => new Date(begin.getFullYear(), begin.getMonth(), first + day, hour, minute),
      );
    })
    .filter((moment) => moment > now);
}

/** "07:30" */
export const scheduleLabel = ({ hour, minute }: SkillReminderTime): string => asClock(hour * 60 + minute);
