import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Overlay } from '@/core/screen/layers/Overlay';
import { Text } from '@/core/screen/Text';

/** Says what is being done, and lets nothing else be started meanwhile. */
export function WorkVeil({ text }: { text?: string }) {
  const { palette } = useSettings();
  return (
    <Overlay open={!!text} label={text ?? ''}>
      {(presence) => (
        <Animated.View style={[styles.veil, { opacity: presence }]}>
          <View role="status" aria-live="polite" style={[styles.box, { backgroundColor: palette.card }]}>
            <ActivityIndicator color={palette.primary} />
            <Text size={14} tone="sub">
              {text}
            </Text>
          </View>
        </Animated.View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    minWidth: 132,
    alignItems: 'center',
    gap: 12,
    paddingVertical: 24,
    paddingHorizontal: 28,
    borderRadius: 24,
  },
});
