import { ActivityIndicator, Modal, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

/** Says what is being done, and lets nothing else be started meanwhile. */
export function WorkVeil({ text }: { text: string }) {
  const { palette } = useSettings();
  return (
    <Modal transparent animationType="fade" statusBarTranslucent>
      <View style={styles.veil}>
        <View role="status" aria-live="polite" style={[styles.box, { backgroundColor: palette.card }]}>
          <ActivityIndicator color={palette.primary} />
          <Text size={14} tone="sub">
            {text}
          </Text>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(20, 12, 44, 0.4)' },
  box: {
    minWidth: 132,
    alignItems: 'center',
    gap: 12,
    paddingVertical: 24,
    paddingHorizontal: 28,
    borderRadius: 24,
  },
});
