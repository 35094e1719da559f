import type { NoticeChannel, NoticeTime } from '@/core/notices/systemNotice';
import {
  askPermission,
  cancelNotice,
  readPermission,
  scheduledNoticeIds,
  scheduleNotice,
  setNoticeChannel,
} from '@/core/notices/systemNotices';
import { readStored, writeStored } from '@/core/storage/kv';
import { takeTurns } from '@/core/storage/takeTurns';
import { zh } from '@/i18n/zh';
import { tg } from '@/i18n/translate';

import type { Skill } from './skillRecords';
import { changeCachedSkills } from './skillsApi';
import { courseLeft, parseSkillSchedule } from './skillTimes';

export interface SkillReminderSync {
  /** How many reminders were set. */
  scheduled: number;
  permission: boolean;
}

const CHANNEL: NoticeChannel = { id: 'skill-reminders', name: zh('技能提醒') };

/** The device's own: whoever signs in next has to find what still rings for the last person. */
const REGISTRY = '@chenglan/skill-reminders/ids/v1';

const readRegistry = async (): Promise<string[]> => {
  const ids = await readStored(REGISTRY, (value) => (Array.isArray(value) ? value : undefined));
  return (ids ?? []).filter((id) => typeof id === 'string');
};

const isAllowed = (asked: Promise<{ granted: boolean }>): Promise<boolean> =>
  asked.then(
    ({ granted }) => granted,
    () => false,
  );

export const requestSkillNotificationPermission = () => isAllowed(askPermission());

const inTurn = takeTurns();

/** Lets the device remind of these skills and of no others, after every sync that was asked for before. */
export const syncSkillReminders = (skills: readonly Skill[]): Promise<SkillReminderSync> =>
  inTurn(() => setReminders(skills));

/** Has the device follow one skill at once; a skill that is gone has no `now`. */
export const remindOfChange = async (id: string, now?: Skill): Promise<SkillReminderSync> =>
  syncSkillReminders(
    await changeCachedSkills((skills) => [
      ...skills.filter((skill) => skill.id !== id),
      ...(now ? [now] : []),
    ]),
  );

// A reminder that the system refuses keeps no other back.
async function setReminders(skills: readonly Skill[]): Promise<SkillReminderSync> {
  await setNoticeChannel(CHANNEL).catch(() => {});
  const earlier = await readRegistry();
  for (const id of earlier) await cancelNotice(id).catch(() => {});
  if (earlier.length > 0) await writeStored(REGISTRY, []);
  if (!(await isAllowed(readPermission()))) return { scheduled: 0, permission: false };

  const ids: string[] = [];
  for (const skill of skills.filter(({ status }) => status === 'enabled')) {
    for (const time of courseLeft(skill) ?? parseSkillSchedule(skill)) {
      const id = await remindOf(skill, time).catch(() => undefined);
      if (id) ids.push(id);
    }
  }
  await writeStored(REGISTRY, ids);
  return { scheduled: ids.length, permission: true };
}

const remindOf = ({ id, name, summary, trigger_text }: Skill, time: NoticeTime) =>
  scheduleNotice(
    {
      title: name,
      body: summary || trigger_text || tg('该技能到点啦'),
      data: { route: '/skill-center', skillId: id },
      sound: true,
    },
    time,
    CHANNEL.id,
  );

/** How many of the reminders the device still holds. */
export async function countSkillReminders(): Promise<number> {
  const ids = await readRegistry();
  if (ids.length === 0) return 0;
  const held = await scheduledNoticeIds().catch(() => ids);
  return ids.filter((id) => held.includes(id)).length;
}
