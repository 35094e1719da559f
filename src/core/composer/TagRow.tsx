import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch, type TouchProps } from '@/core/screen/Touch';
import { CONTENT_MAX_W, useResponsive } from '@/core/theme/responsive';
import { hexToRgba } from '../theme/skins';

import { WHITE } from '../theme/tokens';

/** Ways into features that need no question. */
export function TagRow({ children }: { children: ReactNode }) {
  const { gutter } = useResponsive();
  // Beside a column there is no edge of the screen under which a row could go on.
  if (gutter > 0) return <View style={[styles.tags, styles.column]}>{children}</View>;
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.tags}
    >
      {children}
    </ScrollView>
  );
}

type TagProps = Pick<TouchProps, 'onPress' | 'onPressIn'> & { text: string; children: ReactNode };

/** Its sign comes as children. */
export function Tag({ text, children, ...press }: TagProps) {
  const { palette, isDark } = useSettings();
  return (
    <Touch {...press} style={styles.surface}>
      <View
        style={[
          styles.tag,
          { backgroundColor: hexToRgba(palette.card, 0.62) },
          { borderColor: isDark ? palette.border : WHITE },
        ]}
      >
        {children}
        <Text size="detail">{text}</Text>
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  tags: { columnGap: 8, paddingHorizontal: 16 },
  column: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
  },
  surface: { minHeight: 48, justifyContent: 'center' },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 34,
    paddingHorizontal: 13,
    borderRadius: 17,
    borderWidth: 1,
  },
});
