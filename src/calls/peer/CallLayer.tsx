import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { Overlay } from '@/core/screen/layers/Overlay';

export type CallLayerProps = { open: boolean; label: string; children: ReactNode };

/** The whole screen, whatever is open beneath. */
export const CallLayer = ({ open, label, children }: CallLayerProps) => (
  <Overlay open={open} label={label}>
    {(presence) => <Animated.View style={[styles.layer, { opacity: presence }]}>{children}</Animated.View>}
  </Overlay>
);

const styles = StyleSheet.create({ layer: { flex: 1 } });
