import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';

import { Text } from '@/core/screen/Text';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';

import { PAPER } from './chartPaper';

type ChartFrameProps = {
  size: number;
  /** All that the drawing says, for those who do not see it. */
  label: string;
  caption: string;
  isOnPaper?: boolean;
  children: ReactNode;
};

/** A drawing of rings with the line that explains it. */
export const ChartFrame = ({ size, label, caption, isOnPaper, children }: ChartFrameProps) => (
  <View style={styles.frame}>
    <View role="img" aria-label={label} style={[LEFT_TO_RIGHT, isOnPaper && styles.paper]}>
      <Svg width={size} height={size} viewBox={viewBoxOf(size, isOnPaper ? 0.02 * size : 0)}>
        {children}
      </Svg>
    </View>
    <Text size="note" tone="sub" style={styles.caption}>
      {caption}
    </Text>
  </View>
);

const viewBoxOf = (size: number, margin: number) =>
  [-margin, -margin, size + 2 * margin, size + 2 * margin].join(' ');

const styles = StyleSheet.create({
  frame: { alignItems: 'center', gap: 10 },
  paper: { borderRadius: 16, backgroundColor: PAPER.card, overflow: 'hidden' },
  caption: { textAlign: 'center' },
});
