import type { Skill } from './skillRecords';
import { notDailyIn, spokenTimes, type SkillReminderTime } from './spokenTimes';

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
  return asks ? said.map(notDailyIn).find(Boolean) : undefined;
}

/** "07:30" */
export const scheduleLabel = ({ hour, minute }: SkillReminderTime): string =>
  [hour, minute].map((part) => String(part).padStart(2, '0')).join(':');
