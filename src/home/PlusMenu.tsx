import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import type { ScreenPath } from '@/core/navigation/screens';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Overlay } from '@/core/screen/layers/Overlay';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { trackFeature } from '@/core/telemetry/analytics';
import { useResponsive } from '@/core/theme/responsive';
import { zh } from '@/i18n/zh';
import { SHARE_STATUS } from '@/points/pointsApi';

type MenuItem = { key: string; label: string; icon: IconName; route: ScreenPath; takesProfile?: true };

const ITEMS: readonly MenuItem[] = zh([
  {
    key: 'new-chat',
    label: '新建对话',
    icon: 'chatbubble-ellipses-outline',
    route: '/chat',
    takesProfile: true,
  },
  { key: 'add-device', label: '添加设备', icon: 'hardware-chip-outline', route: '/device-add' },
  { key: 'scan', label: '扫一扫', icon: 'scan-outline', route: '/scan' },
  { key: 'share', label: '分享积福', icon: 'share-social-outline', route: '/share-fubao' },
  { key: 'zoderer', label: '气场社区', icon: 'sparkles-outline', route: '/zoderer' },
]);

type PlusMenuProps = { visible: boolean; profile: string; onClose: () => void };

/** What can be begun from the home. */
export function PlusMenu({ visible, profile, onClose }: PlusMenuProps) {
  const { palette, t } = useSettings();
  const { top } = useSafeAreaInsets();
  const { gutter } = useResponsive();
  const router = useSafeRouter();
  const shareRemaining = useResource(SHARE_STATUS, { enabled: visible }).data?.remaining;

  const selectPlusMenuItem = ({ key, label, route, takesProfile }: MenuItem) => {
    onClose();
    trackFeature(`plus:${key}`, label);
    router.push(route, takesProfile ? { profile } : undefined);
  };

  return (
    <Overlay open={visible} label={t('更多')} onClose={onClose}>
      {(presence) => (
        <Animated.View
          style={[
            styles.panel,
            { top: top + 56, end: gutter + 14, opacity: presence },
            { backgroundColor: palette.card, borderColor: palette.border },
          ]}
        >
          {ITEMS.map((item, index) => (
            <Touch
              key={item.key}
              onPress={() => selectPlusMenuItem(item)}
              style={[
                styles.item,
                index > 0 && { borderTopWidth: StyleSheet.hairlineWidth, borderColor: palette.border },
              ]}
            >
              <View style={[styles.tile, { backgroundColor: palette.primaryLight }]}>
                <Icon name={item.icon} size={18} tone="primaryDeep" />
              </View>
              <Text>{t(item.label)}</Text>
              {item.key === 'share' && shareRemaining !== undefined && (
                <Text size="note" tone="sub" style={styles.badge}>
                  {shareRemaining}/3
                </Text>
              )}
            </Touch>
          ))}
        </Animated.View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    minWidth: 186,
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderRadius: 22,
    borderWidth: StyleSheet.hairlineWidth,
    boxShadow: '0 16px 48px rgba(40, 20, 100, 0.22)',
  },
  item: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52 },
  tile: { width: 34, height: 34, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  badge: { flexGrow: 1, textAlign: 'right' },
});
