/*
 * Draws a round badge with the first character of a name, filled with colour when active and
 * hidden from screen readers.
 */
import { StyleSheet, View } from 'react-native';

import { PAINT } from '@/core/theme/paints';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';

type AvatarProps = { name: string; isActive?: boolean; size?: number };

/**
 * Spreading the name splits it by code point, so a rare character stored as two units is not cut
 * in half. An empty name leaves the circle blank.
 */
export function Avatar({ name, isActive, size = 46 }: AvatarProps) {
  const side = size * REACH;
  return (
    <View
      aria-hidden
      style={[
        styles.avatar,
        { width: side, height: side, borderRadius: side / 2 },
        isActive && styles.active,
      ]}
    >
      <ConsoleText size={size * 0.42} weight="700" style={{ color: isActive ? MK.ink : MK.purple }}>
        {[...name][0]}
      </ConsoleText>
    </View>
  );
}

const styles = StyleSheet.create({
  avatar: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: MK.line,
    backgroundColor: hexToRgba(PAINT.crocus, 0.14),
  },
  active: { backgroundColor: MK.purple },
});
