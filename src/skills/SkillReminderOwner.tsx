import { useEffect } from 'react';

import { ringAgain } from '@/core/notices/keptReminders';
import { cancelAllNotices } from '@/core/notices/systemNotices';
import { onPersonChange } from '@/core/storage/personalKv';

import { syncSkillReminders } from './skillReminders';
import { readCachedSkills } from './skillsApi';

/** The device reminds whoever is signed in, never of what the last person planned or taught the assistant. */
export function SkillReminderOwner() {
  useEffect(() => onPersonChange(() => void remindOnlyThem()), []);
  return null;
}

async function remindOnlyThem() {
  await cancelAllNotices().catch(() => {});
  await ringAgain();
  await syncSkillReminders(await readCachedSkills());
}
