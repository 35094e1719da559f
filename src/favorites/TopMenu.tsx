import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Overlay } from '@/core/screen/layers/Overlay';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useResponsive } from '@/core/theme/responsive';

type TopMenuProps = {
  open: boolean;
  label: string;
  icon: IconName;
  disabled?: boolean;
  onPress: () => void;
  onClose: () => void;
};

/** The one thing to do with a page, below the dots of its header. */
export function TopMenu({ open, label, icon, disabled, onPress, onClose }: TopMenuProps) {
  const { palette } = useSettings();
  const { top } = useSafeAreaInsets();
  const { gutter } = useResponsive();
  const choose = () => {
    onClose();
    onPress();
  };
  return (
    <Overlay open={open} label={label} onClose={onClose}>
      {(presence) => (
        <Animated.View
          style={[
            styles.card,
            { top: top + 54, end: gutter + 14, opacity: presence },
            { backgroundColor: palette.card, borderColor: palette.border },
          ]}
        >
          <Touch role="menuitem" disabled={disabled} onPress={choose} style={styles.item}>
            <Icon name={icon} size={18} tone="danger" />
            <Text weight="600" tone="danger">
              {label}
            </Text>
          </Touch>
        </Animated.View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    borderRadius: 16,
    borderWidth: StyleSheet.hairlineWidth,
    boxShadow: '0 12px 36px rgba(20, 10, 60, 0.24)',
  },
  item: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 50, paddingHorizontal: 18 },
});
