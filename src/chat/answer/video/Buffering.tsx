import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { WHITE } from '@/core/theme/tokens';

/** Lies over a video that is on its way; `text` is a source text. */
export function Buffering({ text }: { text: string }) {
  const { t } = useSettings();
  return (
    <View style={styles.veil}>
      <ActivityIndicator size="large" color={WHITE} />
      <Text size="note" style={styles.text}>
        {t(text)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    pointerEvents: 'none',
  },
  text: { color: PAINT.pearl },
});
