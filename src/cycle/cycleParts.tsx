/*
 * Holds the small display pieces and the shared styles of the cycle pages. The components take
 * their colours and translated texts from the settings, and keep no state of their own.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';

/** A label and what is known of it. */
export const CycleFact = ({ label, value }: { label: string; value: string }) => (
  <View style={cycleStyles.fact}>
    <Text size="body" tone="sub" style={cycleStyles.label}>
      {label}
    </Text>
    <Text size="body" weight="600" style={cycleStyles.value}>
      {value}
    </Text>
  </View>
);

/**
 * Expects a text that is translated already, as it shows it unchanged.
 */
export const Hint = ({ text }: { text: string }) => (
  <Text size="note" tone="sub">
    {text}
  </Text>
);

/** A change that the service has not taken. */
export function NotDone() {
  // The background is the theme's danger colour at a tenth of its strength, so it follows the
  // chosen palette.
  const { palette, t } = useSettings();
  return (
    <View style={[cycleStyles.alert, { backgroundColor: hexToRgba(palette.danger, 0.1) }]}>
      <Announced size="body" weight="600" tone="danger">
        {t('操作未成功，请重试')}
      </Announced>
    </View>
  );
}

/**
 * The components above name this constant before it is set; that works because they read it when
 * they render, after the module has loaded.
 */
export const cycleStyles = StyleSheet.create({
  /** What a group of the page holds. */
  content: { gap: 12, padding: 16 },
  fact: { flexDirection: 'row', gap: 12 },
  label: { flexShrink: 1 },
  value: { flex: 1, textAlign: 'right' },
  pair: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
  alert: { padding: 12, borderRadius: 14 },
});
