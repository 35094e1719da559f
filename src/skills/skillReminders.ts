import {
  heldReminders,
  isAllowed,
  replaceReminders,
  type Reminder,
  type ReminderKind,
} from '@/core/notices/deviceReminders';
import type { NoticeTime } from '@/core/notices/systemNotice';
import { askPermission } from '@/core/notices/systemNotices';
import { isNoticeWanted, wantNotice } from '@/core/notices/wantedNotices';
import { zh } from '@/i18n/zh';
import { tg } from '@/i18n/translate';

import type { Skill } from './skillRecords';
import { changeCachedSkills } from './skillsApi';
import { dueAt } from './spokenTask';
import { courseLeft, parseSkillSchedule } from './skillTimes';

export interface SkillReminderSync {
  /** How many reminders were set. */
  scheduled: number;
  permission: boolean;
}

const KIND: ReminderKind = {
  channel: { id: 'skill-reminders', name: zh('技能提醒') },
  room: { iPhone: 44, others: 400 },
};

export const requestSkillNotificationPermission = () => isAllowed(askPermission());

/** Lets the device remind of these skills and of no others, after every sync that was asked for before. */
export async function syncSkillReminders(skills: readonly Skill[]): Promise<SkillReminderSync> {
  const silent = await silentMedicines(skills);
  const heard = skills.filter((skill) => !silent.includes(skill));
  const scheduled = await replaceReminders(KIND, remindersOf(heard));
  return { scheduled: scheduled ?? 0, permission: scheduled !== undefined };
}

/** One that is not recognised goes on ringing. */
const MEDICINE =
  /药|藥|薬|胰岛素|胰島素|胶囊|膠囊|약|인슐린|medic|\b(?:pills?|meds|tablets?)\b|insul|comprim|pastill|лекарств|таблет|инсулин|دواء|حبوب|(?<!อ)ยา(?![กยว])|thuốc|\bobat\b/i;

const isMedicine = ({ name, trigger_text = '' }: Skill) => MEDICINE.test(`${name} ${trigger_text}`);

/** The medicines of which their user does not want to be reminded. */
export const silentMedicines = async (skills: readonly Skill[]): Promise<readonly Skill[]> =>
  (await isNoticeWanted('archive/medSelf'))
    ? []
    : skills.filter((skill) => skill.status === 'enabled' && isMedicine(skill));

export const ringForMedicines = () => wantNotice('archive/medSelf');

/** What the skills that are switched on ask for. */
export const remindersOf = (skills: readonly Skill[]) =>
  skills
    .filter(({ status }) => status === 'enabled')
    .flatMap((skill) =>
      (courseLeft(skill) ?? parseSkillSchedule(skill)).map((time) => remindOf(skill, time)),
    );

/** Has the device follow one skill at once; a skill that is gone has no `now`. */
export async function remindOfChange(id: string, now?: Skill): Promise<SkillReminderSync> {
  // Who asks to be reminded of a medicine hears it, whatever they once switched off.
  if (now && (await silentMedicines([now])).length) await ringForMedicines().catch(() => {});
  return syncSkillReminders(
    await changeCachedSkills((skills) => [
      ...skills.filter((skill) => skill.id !== id),
      ...(now ? [now] : []),
    ]),
  );
}

function remindOf({ id, name, summary, trigger_text }: Skill, time: NoticeTime): Reminder {
  const clock = time instanceof Date ? { hour: time.getHours(), minute: time.getMinutes() } : time;
  const due = dueAt(trigger_text ?? '', clock) ?? { name, said: summary || trigger_text };
  return {
    about: id,
    notice: {
      title: due.name,
      body: due.said || tg('该技能到点啦'),
      data: { route: '/skill-center', skillId: id },
      sound: true,
    },
    time,
  };
}

/** How many of the reminders the device still holds. */
export const countSkillReminders = async (): Promise<number> => (await heldReminders(KIND)).length;
