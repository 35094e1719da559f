/*
 * Draws a quoted passage in a tinted box with a line along its start edge. The text is printed as
 * given, so a caller that wants it translated does so beforehand.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

/** What an old book says. */
export function OldSaying({ text }: { text: string }) {
  const { palette } = useSettings();
  return (
    <View style={[styles.box, { backgroundColor: palette.primaryLight, borderColor: palette.primary }]}>
      <Text size="detail" tone="sub">
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingVertical: 10, paddingHorizontal: 14, borderStartWidth: 3, borderRadius: 10 },
});
