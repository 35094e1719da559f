/*
 * Frames its children as a card in the colours of the current palette, with an optional heading
 * line above them. It keeps no state and leaves the content wholly to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

type TitledCardProps = {
  /**
   * Without a title the heading line is left out altogether, and an aside given alone is not
   * shown.
   */
  title?: string;
  /** Stands at the end of the title's line. */ aside?: string;
  children: ReactNode;
};

/** What belongs together on a page. */
export function TitledCard({ title, aside, children }: TitledCardProps) {
  const { palette } = useSettings();
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      {title && (
        <View style={styles.head}>
          <Text role="heading" weight="700" style={styles.title}>
            {title}
          </Text>
          {!!aside && (
            <Text size="detail" tone="sub">
              {aside}
            </Text>
          )}
        </View>
      )}
      {children}
    </View>
  );
}

/**
 * The title grows to fill its line, which pushes the aside to the far end.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 18, borderRadius: 22, borderWidth: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
