import { LinearGradient } from 'expo-linear-gradient';
import type { Ref } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type ScrollViewInstance,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResponsive } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';

type SideRowProps = Omit<ScrollViewProps, 'horizontal' | 'style'> & {
  ref?: Ref<ScrollViewInstance>;
  style?: StyleProp<ViewStyle>;
  /** How far the column that it stands in is padded: it goes on beyond. */
  padding?: number;
};

/** A row that goes on sideways: under the edge of a phone; a column in a wide window has no edge, there it fades out. */
export function SideRow({ ref, style, padding = 0, contentContainerStyle, ...rest }: SideRowProps) {
  const { gutter } = useResponsive();
  return (
    <View style={[styles.row, { marginHorizontal: -padding }, style]}>
      <ScrollView
        ref={ref}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[{ paddingHorizontal: padding }, contentContainerStyle]}
        {...rest}
      />
      {gutter > 0 && (
        <>
          <Fade side="left" />
          <Fade side="right" />
        </>
      )}
    </View>
  );
}

function Fade({ side }: { side: 'left' | 'right' }) {
  const { palette } = useSettings();
  const colors = [palette.bg, hexToRgba(palette.bg, 0)] as const;
  return (
    <LinearGradient
      colors={side === 'left' ? colors : [colors[1], colors[0]]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[styles.fade, { [side]: 0 }]}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  fade: { position: 'absolute', top: 0, bottom: 0, width: 24, pointerEvents: 'none' },
});
