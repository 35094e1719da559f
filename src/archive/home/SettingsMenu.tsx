import { useSafeRouter } from '@/core/navigation/safeRouter';
import type { ScreenPath } from '@/core/navigation/screens';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import type { IconName } from '@/core/screen/Icon';
import { Row } from '@/core/screen/settingsKit';
import { Sheet } from '@/core/screen/Sheet';
import { zh } from '@/i18n/zh';

const ENTRIES: readonly { icon: IconName; label: string; route: ScreenPath }[] = zh([
  { icon: 'create-outline', label: '信息编辑与管理', route: '/life-archive-info-manage' },
  { icon: 'shield-checkmark-outline', label: '隐私权限管理', route: '/life-archive-permission' },
  { icon: 'watch-outline', label: '设备连接管理', route: '/life-archive-devices' },
  { icon: 'lock-closed-outline', label: '档案解锁设置', route: '/life-archive-unlock' },
  { icon: 'notifications-outline', label: '通知及保存设置', route: '/life-archive-notifications' },
]);

export function SettingsMenu({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const enter = (route: ScreenPath) => {
    onClose();
    router.push(route);
  };
  return (
    <Sheet open={open} title={t('档案设置')} onClose={onClose}>
      {ENTRIES.map(({ icon, label, route }, index) => (
        <Row
          key={route}
          icon={icon}
          label={t(label)}
          last={index === ENTRIES.length - 1}
          onPress={() => enter(route)}
        />
      ))}
      <Button kind="quiet" label={t('取消')} onPress={onClose} />
    </Sheet>
  );
}
