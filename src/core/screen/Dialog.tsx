import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { REACH } from '@/core/theme/responsive';

import { Overlay, PanelLight } from './layers/Overlay';

type DialogProps = {
  open: boolean;
  /** What it is, to screen readers; what is seen comes as children. */
  label: string;
  /** Without this only its own buttons close it. */
  onClose?: () => void;
  /** A press beside it does nothing: something is being written in it. */
  isHeld?: boolean;
  onGone?: () => void;
  children: ReactNode;
};

/** A card in the middle of the dimmed screen. */
export function Dialog({ open, label, onClose, isHeld, onGone, children }: DialogProps) {
  const { palette } = useSettings();
  return (
    <Overlay open={open} label={label} onClose={onClose} isHeld={isHeld} onGone={onGone}>
      {(presence) => (
        <View style={styles.frame}>
          <Animated.View
            style={[
              styles.card,
              { backgroundColor: palette.card, borderColor: palette.border, opacity: presence },
              {
                transform: [{ scale: presence.interpolate({ inputRange: [0, 1], outputRange: [0.95, 1] }) }],
              },
            ]}
          >
            <PanelLight />
            {children}
          </Animated.View>
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 28, pointerEvents: 'box-none' },
  card: {
    width: '100%',
    maxWidth: 390 * REACH,
    maxHeight: '88%',
    padding: 20,
    paddingTop: 28,
    gap: 20,
    borderRadius: 26,
    borderWidth: StyleSheet.hairlineWidth,
    boxShadow: '0 18px 60px rgba(20, 10, 60, 0.28)',
  },
});
