import { StyleSheet, View } from 'react-native';

import { PAINT } from '../../theme/paints';
import { hexToRgba } from '../../theme/skins';
import { WHITE } from '../../theme/tokens';
import { Icon } from '../Icon';
import { Touch } from '../Touch';

/** Takes away what it sits on, from the upper corner. */
export const CornerCross = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touch aria-label={label} onPress={onPress} style={styles.surface}>
    <View style={styles.cross}>
      <Icon name="close" size={12} color={WHITE} />
    </View>
  </Touch>
);

const styles = StyleSheet.create({
  // The cross sticks out of the corner; around it lies the surface that a finger hits.
  surface: { position: 'absolute', top: -20, end: -20, padding: 13 },
  cross: {
    width: 18,
    height: 18,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(PAINT.dusk, 0.72),
  },
});
