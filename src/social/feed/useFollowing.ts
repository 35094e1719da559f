import { useState } from 'react';

import { VARIANT } from '@/core/config/variant';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';

import { MY_FOLLOWS, switchFollow } from './feedResources';

/** Whether the user follows somebody, undefined until that is known, and the way to change it. */
export function useFollowing(profileId: string) {
  const { t } = useSettings();
  const { data: followed } = useResource(MY_FOLLOWS);
  const [isBusy, setIsBusy] = useState(false);
  const isFollowing = followed?.includes(profileId);
  const toggle = async () => {
    if (isBusy) return;
    // What one customer of a store's mirror does would stay there for the next.
    if (VARIANT === 'viroza') return showAlert(t('个人内容请在手机上查看'));
    setIsBusy(true);
    await switchFollow(profileId, !!isFollowing).catch(() => showAlert(t('操作失败'), t('请稍后再试')));
    setIsBusy(false);
  };
  return { isFollowing, isBusy, toggle };
}
