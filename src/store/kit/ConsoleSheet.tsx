import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Icon } from '@/core/screen/Icon';
import { Overlay } from '@/core/screen/layers/Overlay';
import { Touch } from '@/core/screen/Touch';
import { PaletteScope } from '@/core/theme/PaletteScope';
import { REACH } from '@/core/theme/responsive';

import { CONSOLE_PALETTE, MK } from './consolePalette';
import { ConsoleText } from './ConsoleText';

type SheetProps = {
  visible: boolean;
  title: string;
  subtitle?: string;
  onClose: () => void;
  children: ReactNode;
};

/** The console's panel: it rises from the bottom, and its content may scroll in what height is left. */
export function ConsoleSheet({ visible, title, subtitle, onClose, children }: SheetProps) {
  return (
    <Overlay open={visible} label={title} onClose={onClose}>
      {(presence) => {
        const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [40, 0] });
        return (
          <View style={styles.frame}>
            <Animated.View style={[styles.panel, { opacity: presence, transform: [{ translateY }] }]}>
              <View style={styles.grabber} />
              <View style={styles.head}>
                <View style={styles.titles}>
                  <ConsoleText role="heading" size="heading" weight="700">
                    {title}
                  </ConsoleText>
                  {!!subtitle && (
                    <ConsoleText size="detail" tone="sub">
                      {subtitle}
                    </ConsoleText>
                  )}
                </View>
                <Touch aria-label="关闭" onPress={onClose} style={styles.closeSurface}>
                  <View style={styles.close}>
                    <Icon name="close" size={18} color={MK.sub} />
                  </View>
                </Touch>
              </View>
              <View style={styles.body}>
                <PaletteScope dark={CONSOLE_PALETTE}>{children}</PaletteScope>
              </View>
            </Animated.View>
          </View>
        );
      }}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', pointerEvents: 'box-none' },
  panel: {
    width: '100%',
    // As wide as a mirror that stands upright.
    maxWidth: 720 * REACH,
    maxHeight: '92%',
    borderTopLeftRadius: 28 * REACH,
    borderTopRightRadius: 28 * REACH,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: MK.line,
    backgroundColor: MK.ink3,
    overflow: 'hidden',
  },
  grabber: {
    alignSelf: 'center',
    width: 40 * REACH,
    height: 4 * REACH,
    marginTop: 10 * REACH,
    borderRadius: 4,
    backgroundColor: MK.line,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12 * REACH,
    paddingTop: 14 * REACH,
    paddingBottom: 12 * REACH,
    paddingLeft: 22 * REACH,
    paddingRight: 14 * REACH,
  },
  titles: { flex: 1, gap: 2 },
  closeSurface: { padding: 6 * REACH },
  close: {
    width: 34 * REACH,
    height: 34 * REACH,
    borderRadius: 17 * REACH,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: MK.card,
  },
  body: { flexShrink: 1 },
});
