import { StyleSheet, View } from 'react-native';

import { POINTS_COLORS } from './pointsColors';
import { SolidIcon } from './SolidIcon';

import { PAINT } from '@/core/theme/paints';

/** How far a task is: done, begun, or still to come. */
export function TaskMark({ isDone, hasBegun }: { isDone: boolean; hasBegun?: boolean }) {
  if (isDone) return <SolidIcon name="circle-check" size={20} color={POINTS_COLORS.done} />;
  if (hasBegun) return <SolidIcon name="arrows-rotate" size={18} color={POINTS_COLORS.underWay} />;
  return <View style={styles.ring} />;
}

const styles = StyleSheet.create({
  ring: { width: 20, height: 20, borderRadius: 10, borderWidth: 2, borderColor: PAINT.moonstone },
});
