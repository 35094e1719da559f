import { useEffect, useState } from 'react';

import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useIsSeen } from '@/core/screen/presence/useIsSeen';

import { getBarPermission, requestBarPermission } from './barNotices';

/** Whether the device shows our notices; read again whenever the screen is shown, as the system may have changed it. */
export function useNoticePermission() {
  const { t } = useSettings();
  const [isGranted, setIsGranted] = useState<boolean>();
  const isSeen = useIsSeen();
  useEffect(() => {
    if (!isSeen) return;
    let isCurrent = true;
    void getBarPermission().then(({ granted }) => isCurrent && setIsGranted(granted));
    return () => {
      isCurrent = false;
    };
  }, [isSeen]);

  const ask = async () => {
    const isAllowed = await requestBarPermission();
    setIsGranted(isAllowed);
    // A system that was told no before does not ask again.
    if (!isAllowed) tellToAllow(t('通知未开启'), t('请在系统设置中允许澄岚发送通知'));
  };
  return { isGranted, ask };
}
