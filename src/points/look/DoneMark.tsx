import { StyleSheet, View } from 'react-native';

import { Text } from '@/core/screen/Text';

import { POINTS_COLORS } from './pointsColors';
import { SolidIcon } from './SolidIcon';

/** Says of something that nothing is left to do there. */
export const DoneMark = ({ label }: { label: string }) => (
  <View style={styles.mark}>
    <SolidIcon name="check" size={11} color={POINTS_COLORS.doneInk} />
    <Text size="detail" weight="600" color={POINTS_COLORS.doneInk}>
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  mark: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: `${POINTS_COLORS.done}20`,
  },
});
