import { VARIANT } from '@/core/config/variant';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';

import { currentPerson } from '@/core/session/person';

import { MY_FOLLOWS, switchFollow } from './feedResources';

/** Whether the user follows somebody, undefined until that is known and for themselves, and the way to change it. */
export function useFollowing(profileId: string) {
  const { t } = useSettings();
  const { data: followed } = useResource(MY_FOLLOWS);
  const isFollowing = profileId === currentPerson().id ? undefined : followed?.includes(profileId);
  const { run, isBusy } = useWrite(() => switchFollow(profileId, !!isFollowing), {
    onFailure: () => showAlert(t('操作失败'), t('请稍后再试')),
  });
  // What one customer of a store's mirror does would stay there for the next.
  const toggle = () => (VARIANT === 'viroza' ? showAlert(t('个人内容请在手机上查看')) : run());
  return { isFollowing, isBusy, toggle };
}
