import { StyleSheet } from 'react-native';

import { Icon } from '../Icon';
import { Touch } from '../Touch';

/** Opens by a tap what a long press on the thing beside it opens. */
export const MenuDots = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touch aria-label={label} onPress={onPress} style={styles.surface}>
    <Icon name="ellipsis-horizontal" size={16} tone="dim" />
  </Touch>
);

const styles = StyleSheet.create({
  // A finger has more room than the dots take.
  surface: { width: 44, height: 44, margin: -10, alignItems: 'center', justifyContent: 'center' },
});
