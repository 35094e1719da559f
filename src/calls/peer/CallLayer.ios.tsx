import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import type { CallLayerProps } from './CallLayer';

/** iOS shows no second dialog over an open one, but it has a window above them all. */
export const CallLayer = ({ open, label, children }: CallLayerProps) =>
  open && (
    <FullWindowOverlay>
      <View accessibilityViewIsModal aria-label={label} style={styles.layer}>
        {children}
      </View>
    </FullWindowOverlay>
  );

const styles = StyleSheet.create({ layer: { flex: 1 } });
