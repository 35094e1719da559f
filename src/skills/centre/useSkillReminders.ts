import { useEffect, useEffectEvent, useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { askToRingOnTime, ringsOnTime } from '@/core/notices/systemNotices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useIsSeen } from '@/core/screen/presence/useIsSeen';
import { kv } from '@/core/storage/kv';

import {
  countSkillReminders,
  requestSkillNotificationPermission,
  syncSkillReminders,
} from '../skillReminders';
import type { Skill } from '../skillRecords';

export type Reminders = {
  isAllowed: boolean;
  count: number;
  /** False where the system may let them come late. */
  isOnTime: boolean;
};

const WAS_OFFERED = '@chenglan/exact-alarms-offered/v1';

async function setReminders(skills: readonly Skill[]): Promise<Reminders> {
  const { scheduled, permission } = await syncSkillReminders(skills);
  const count = scheduled || (await countSkillReminders());
  return { isAllowed: permission, count, isOnTime: await ringsOnTime().catch(() => true) };
}

/** Keeps the device's reminders to the skills on screen; the system may have changed what is allowed meanwhile. */
export function useSkillReminders(skills: readonly Skill[] | undefined) {
  const { t } = useSettings();
  const [reminders, showReminders] = useState<Reminders>();
  const isSeen = useIsSeen();
  /** The system leads to a page of its own, and the next look at the screen reads what was chosen there. */
  const beOnTime = () => void askToRingOnTime().catch(() => {});
  const offerOnce = useEffectEvent(async () => {
    if (await kv.get(WAS_OFFERED)) return;
    await kv.set(WAS_OFFERED, '1');
    showAlert(
      t('让提醒准时响起'),
      t('吃药这样误不得的事要准时。请在系统的「闹钟和提醒」里允许澄岚，否则可能会晚响。'),
      [
        { text: t('稍后'), style: 'cancel' },
        { text: t('去设置'), onPress: beOnTime },
      ],
    );
  });

  useEffect(() => {
    if (!isSeen || !skills) return;
    let isCurrent = true;
    void setReminders(skills).then((set) => {
      if (!isCurrent) return;
      showReminders(set);
      if (set.count > 0 && !set.isOnTime) void offerOnce();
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
  return { reminders, allow, beOnTime };
}
