import type { ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';

import { Overlay } from './Overlay';

type PageLayerProps = { open: boolean; label: string; onClose: () => void; children: ReactNode };

/** A page that comes up over the one beneath, and leaves it as it was. */
export function PageLayer({ open, label, onClose, children }: PageLayerProps) {
  const { height } = useWindowDimensions();
  return (
    <Overlay open={open} label={label} onClose={onClose}>
      {(presence) => {
        const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
        return (
          <Animated.View style={[styles.page, { transform: [{ translateY }] }]}>{children}</Animated.View>
        );
      }}
    </Overlay>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
