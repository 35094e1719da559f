import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { REACH } from '@/core/theme/responsive';

/** A pulse by its one character. */
export function PulseBadge({ pulse, size }: { pulse: string; size: number }) {
  const { palette } = useSettings();
  const side = size * REACH;
  return (
    <View
      style={[
        styles.badge,
        { width: side, height: side, borderRadius: side / 2, backgroundColor: palette.primaryLight },
      ]}
    >
      <Text size={size * 0.42} weight="700" tone="primaryDeep">
        {pulse}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ badge: { alignItems: 'center', justifyContent: 'center' } });
