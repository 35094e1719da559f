import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LEFT_TO_RIGHT } from '../text/leftToRight';

/** Small windows float on it. A drag counts from the left, also where people read from the right. */
export const FloatingGround = ({ children }: { children: ReactNode }) => (
  <View style={[styles.ground, LEFT_TO_RIGHT]}>{children}</View>
);

const styles = StyleSheet.create({ ground: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
