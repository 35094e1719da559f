import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';

import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useIsAppOpen } from '@/core/screen/presence/useIsAppOpen';

import {
  countSkillReminders,
  requestSkillNotificationPermission,
  syncSkillReminders,
} from '../skillReminders';
import type { Skill } from '../skillRecords';

export type Reminders = { isAllowed: boolean; count: number };

async function setReminders(skills: readonly Skill[]): Promise<Reminders> {
  const { scheduled, permission } = await syncSkillReminders(skills);
  return { isAllowed: permission, count: scheduled || (await countSkillReminders()) };
}

/** Keeps the device's reminders to the skills on screen; the system may have changed what is allowed meanwhile. */
export function useSkillReminders(skills: readonly Skill[] | undefined) {
  const { t } = useSettings();
  const [reminders, showReminders] = useState<Reminders>();
  const [isFocused, isAppOpen] = [useIsFocused(), useIsAppOpen()];
  const isSeen = isFocused && isAppOpen;
  useEffect(() => {
    if (!isSeen || !skills) return;
    let isCurrent = true;
    void setReminders(skills).then((set) => isCurrent && showReminders(set));
    return () => {
      isCurrent = false;
    };
  }, [skills, isSeen]);

  const allow = async () => {
    const isAllowed = await requestSkillNotificationPermission();
    showReminders({ ...(await setReminders(skills ?? [])), isAllowed });
    if (isAllowed) return;
    tellToAllow(t('未获得通知权限'), t('请在系统设置里允许澄岚发送通知，技能提醒才能送达'));
  };
  return { reminders, allow };
}
