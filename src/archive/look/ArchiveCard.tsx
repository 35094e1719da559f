/*
 * Draws the bordered, rounded panel and the line of icon and title that a card can put at its top.
 * The two do not depend on each other: the panel takes whatever children it is given, and the
 * title line places an optional extra after the words. Colours come from the settings, while
 * padding, corners and gaps are fixed in the stylesheet.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { useRoomForWords, WORDS_ROW } from '@/core/screen/text/useRoomForWords';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

/** The panel on which everything of the archive stands. */
export function ArchiveCard({
  children,
  ref,
}: {
  children: ReactNode;
  /**
   * Goes to the panel's outer View, so that a caller can reach the native view.
   */
  ref?: ComponentProps<typeof View>['ref'];
}) {
  const { palette, isDark } = useSettings();
  // On a light skin the half-transparent white lets the background show through; a dark skin
  // brings its own card colour.
  const backgroundColor = isDark ? palette.card : hexToRgba(WHITE, 0.5);
  return (
    <View ref={ref} style={[styles.card, { backgroundColor, borderColor: palette.border }]}>
      {children}
    </View>
  );
}

type ArchiveSectionTitleProps = { icon: IconName; title: string; extra?: ReactNode };

export function ArchiveSectionTitle({ icon, title, extra }: ArchiveSectionTitleProps) {
  const words = useRoomForWords();
  return (
    <View style={styles.title}>
      <Icon name={icon} size={15} tone="primary" />
      <Text role="heading" size="body" weight="700" style={words}>
        {title}
      </Text>
      {extra}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 20, borderWidth: 1 },
  title: { ...WORDS_ROW, columnGap: 8, rowGap: 4, marginBottom: 12 },
});
