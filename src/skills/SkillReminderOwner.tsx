import { useEffect } from 'react';

import { onPersonChange } from '@/core/storage/personalKv';

import { syncSkillReminders } from './skillReminders';
import { readCachedSkills } from './skillsApi';

/** The device reminds whoever is signed in, never of what the last person taught the assistant. */
export function SkillReminderOwner() {
  useEffect(() => onPersonChange(() => void readCachedSkills().then(syncSkillReminders)), []);
  return null;
}
