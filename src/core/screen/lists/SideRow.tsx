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

import { useResponsive } from '@/core/theme/responsive';

import { SideFade } from './SideFade';

type SideRowProps = Omit<ScrollViewProps, 'horizontal' | 'style'> & {
  ref?: Ref<ScrollViewInstance>;
  style?: StyleProp<ViewStyle>;
  /** Of the column that it stands in: the row goes on beyond it. */
  padding?: number;
};

/** A row that goes on sideways: under the edge of a phone's screen; where a column has no such edge, it fades out. */
export function SideRow({ style, padding = 0, contentContainerStyle, ...rest }: SideRowProps) {
  const { gutter } = useResponsive();
  const row = (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[{ paddingHorizontal: padding }, contentContainerStyle]}
      {...rest}
    />
  );
  return (
    <View style={[styles.row, { marginHorizontal: -padding }, style]}>
      {gutter > 0 ? <SideFade>{row}</SideFade> : row}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexGrow: 0, flexShrink: 0 } });
