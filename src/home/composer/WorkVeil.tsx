import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Overlay } from '@/core/screen/layers/Overlay';

/** Says what is being done, and lets nothing else be started meanwhile. */
export function WorkVeil({ text }: { text?: string }) {
  const { palette } = useSettings();
  return (
    <Overlay open={!!text} label={text ?? ''}>
      {(presence) => (
        <Animated.View style={[styles.veil, { opacity: presence }]}>
          <View style={[styles.box, { backgroundColor: palette.card }]}>
            <ActivityIndicator color={palette.primary} />
            <Announced size="body" tone="sub">
              {text}
            </Announced>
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
