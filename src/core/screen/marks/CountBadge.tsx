import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { fillOf } from '../../theme/skins';

import { WHITE } from '../../theme/tokens';
import { Text, useTypeSize } from '../Text';

/** How much of something has not been seen yet. */
export function CountBadge({ count, style }: { count: number; style?: StyleProp<ViewStyle> }) {
  const { palette } = useSettings();
  const size = useTypeSize()(20);
  return (
    <View
      style={[styles.badge, { backgroundColor: fillOf(palette.danger), minWidth: size, height: size }, style]}
    >
      <Text size="mark" weight="600" style={styles.digits}>
        {count > 99 ? '99+' : count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { borderRadius: 40, paddingHorizontal: 5, alignItems: 'center', justifyContent: 'center' },
  digits: { color: WHITE },
});
