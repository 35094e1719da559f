import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { stopReminding } from '@/core/notices/deviceReminders';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useAuth } from '@/core/session/AuthProvider';

/** Asks first, then ends the session and shows the login. */
export function useSignOut() {
  const { t } = useSettings();
  const { signOut } = useAuth();
  const router = useSafeRouter();

  const leave = async () => {
    try {
      await signOut();
      await stopReminding();
      // The gate in front of the screens may have led there first.
      router.dismissTo('/login');
    } catch {
      showAlert(t('提示'), t('退出登录失败，请稍后重试'));
    }
  };

  return () =>
    showAlert(
      t('确认退出登录？'),
      t('退出后需重新登录才能同步你的档案、修炼与福气数据，本地偏好设置会保留。'),
      [
        { text: t('取消'), style: 'cancel' },
        { text: t('退出登录'), style: 'destructive', onPress: leave },
      ],
    );
}
