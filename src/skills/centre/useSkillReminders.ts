import { useEffect, useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { ringsOnTime } from '@/core/notices/systemNotices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useIsSeen } from '@/core/screen/presence/useIsSeen';

import {
  countSkillReminders,
  requestSkillNotificationPermission,
  ringForMedicines,
  silentMedicines,
  syncSkillReminders,
} from '../skillReminders';
import type { Skill } from '../skillRecords';

export type Reminders = {
  isAllowed: boolean;
  count: number;
  /** False where the system may let them come late. */
  isOnTime: boolean;
  /** Medicines are among them, and their reminders are switched off. */
  isMedicineSilent: boolean;
};

async function setReminders(skills: readonly Skill[]): Promise<Reminders> {
  const { scheduled, permission } = await syncSkillReminders(skills);
  const count = scheduled || (await countSkillReminders());
  return {
    isAllowed: permission,
    count,
    isOnTime: await ringsOnTime().catch(() => true),
    isMedicineSilent: (await silentMedicines(skills)).length > 0,
  };
}

/** Keeps the device's reminders to the skills on screen; the system may have changed what is allowed meanwhile. */
export function useSkillReminders(skills: readonly Skill[] | undefined) {
  const { t } = useSettings();
  const [reminders, showReminders] = useState<Reminders>();
  const isSeen = useIsSeen();
  useEffect(() => {
    if (!isSeen || !skills) return;
    let isCurrent = true;
    void setReminders(skills).then((set) => {
      if (isCurrent) showReminders(set);
    });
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
  const hearMedicines = async () => {
    await ringForMedicines().catch(() => showAlert(t('操作失败'), t('请稍后重试')));
    showReminders(await setReminders(skills ?? []));
  };
  return { reminders, allow, hearMedicines };
}
