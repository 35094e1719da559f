import { useEffect } from 'react';

import { stopReminding } from '@/core/notices/deviceReminders';
import { ringAgain } from '@/core/notices/keptReminders';
import { useOfferToRingOnTime } from '@/core/notices/ringOnTime';
import { readPermission } from '@/core/notices/systemNotices';
import { NOTICE_SETTINGS, onRemindAnew } from '@/core/notices/wantedNotices';
import { prefetch } from '@/core/requests/resource';
import { useIsAppOpen } from '@/core/screen/presence/useIsAppOpen';
import { currentPerson } from '@/core/session/person';
import { useSessionToken } from '@/core/session/useSessionToken';
import { onPersonChange } from '@/core/storage/personalKv';
import { takeTurns } from '@/core/storage/takeTurns';
import { syncTaskReminders } from '@/cultivation/taskReminders';
import { remindersOf, requestSkillNotificationPermission, syncSkillReminders } from '@/skills/skillReminders';
import { listSkills, readCachedSkills } from '@/skills/skillsApi';

const inTurn = takeTurns();

/**
 * The device reminds whoever is signed in, never of what the last person planned or taught the assistant. What they changed
 * on another device holds here as soon as the app is looked at. A login that was lost, such as by a password changed
 * elsewhere, silences no medicine: that is for whoever signs out, or in.
 */
export function ReminderOwner() {
  const [token, isAppOpen] = [useSessionToken(), useIsAppOpen()];
  useOfferToRingOnTime();
  useEffect(() => onPersonChange(() => void inTurn(remindOnlyThem)), []);
  useEffect(() => {
    if (!token || !isAppOpen) return;
    const remind = () => void inTurn(() => remindAgain(token));
    remind();
    return onRemindAnew(remind);
  }, [token, isAppOpen]);
  return null;
}

async function remindOnlyThem() {
  if (!currentPerson().id) return;
  await stopReminding();
  await ringAgain();
  await syncSkillReminders((await readCachedSkills()) ?? []);
}

async function remindAgain(token: string) {
  await ringAgain();
  await prefetch(NOTICE_SETTINGS, currentPerson().id);
  const skills = await listSkills(token).catch(readCachedSkills);
  // The answer may have been that the login has ended.
  if (!skills || !currentPerson().id) return;
  const { permission } = await syncSkillReminders(skills);
  if (!permission && remindersOf(skills).length > 0 && (await mayAsk())) {
    if (await requestSkillNotificationPermission()) await syncSkillReminders(skills);
  }
  await syncTaskReminders().catch(() => {});
}

let hasAsked = false;

/** Once in a run of the app: a no is a no, and the skills' own page says what it means. */
async function mayAsk(): Promise<boolean> {
  if (hasAsked) return false;
  hasAsked = true;
  return (await readPermission().catch(() => ({ canAsk: false }))).canAsk;
}
