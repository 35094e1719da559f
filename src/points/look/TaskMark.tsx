import { StyleSheet, View } from 'react-native';

import { POINTS_COLORS } from './PointsLook';
import { SolidIcon } from './SolidIcon';

/** How far a task is: done, begun, or still to come. */
export function TaskMark({ isDone, hasBegun }: { isDone: boolean; hasBegun?: boolean }) {
  if (isDone) return <SolidIcon name="circle-check" size={20} color={POINTS_COLORS.done} />;
  if (hasBegun) return <SolidIcon name="arrows-rotate" size={18} color={POINTS_COLORS.underWay} />;
  return <View style={styles.ring} />;
}

const styles = StyleSheet.create({
  ring: { width: 20, height: 20, borderRadius: 10, borderWidth: 2, borderColor: '#CFC8E6' },
});
