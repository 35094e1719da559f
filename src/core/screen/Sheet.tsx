import type { ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

import { Icon, type IconName } from './Icon';
import { IconButton } from './IconButton';
import { Overlay, PanelLight } from './layers/Overlay';
import { Text } from './Text';

type SheetProps = {
  open: boolean;
  title: string;
  icon?: IconName;
  onClose: () => void;
  /** Only its own cross and the way back close it: something is being made in it. */
  isHeld?: boolean;
  /** The children are a `SheetContent`, which scrolls, and a `SheetFoot`, which stays in view below it. */
  hasFoot?: boolean;
  children: ReactNode;
};

/** A panel that comes up from the bottom; what is higher than the screen scrolls in it. */
export function Sheet({ open, title, icon, onClose, isHeld, hasFoot, children }: SheetProps) {
  const { palette, t } = useSettings();
  const { height } = useWindowDimensions();

  return (
    <Overlay open={open} label={title} onClose={onClose} isHeld={isHeld}>
      {(presence) => (
        <View style={styles.frame}>
          <Animated.View
            style={[
              styles.panel,
              { backgroundColor: palette.card },
              {
                transform: [
                  { translateY: presence.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) },
                ],
              },
            ]}
          >
            <PanelLight />
            <View style={styles.head}>
              {icon && <Icon name={icon} size={22} tone="primary" />}
              <Text role="heading" size="heading" weight="700" style={styles.title}>
                {title}
              </Text>
              <IconButton icon="close" label={t('关闭')} onPress={onClose} />
            </View>
            {hasFoot ? children : <SheetContent>{children}</SheetContent>}
          </Animated.View>
        </View>
      )}
    </Overlay>
  );
}

export function SheetContent({ children }: { children: ReactNode }) {
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.content, useEnd()]}>
      {children}
    </ScrollView>
  );
}

export function SheetFoot({ children }: { children: ReactNode }) {
  const { palette } = useSettings();
  return (
    <View style={[styles.content, styles.foot, { borderColor: palette.border }, useEnd()]}>{children}</View>
  );
}

/** Nothing touches the lower edge of the screen. */
const useEnd = () => ({ paddingBottom: Math.max(useSafeAreaInsets().bottom, 12) + 12 });

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', pointerEvents: 'box-none' },
  panel: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    maxHeight: '90%',
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    overflow: 'hidden',
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 22,
    paddingBottom: 10,
    paddingHorizontal: 20,
  },
  title: { flex: 1 },
  content: { paddingHorizontal: 20, paddingTop: 6, gap: 12 },
  foot: { paddingTop: 12, borderTopWidth: StyleSheet.hairlineWidth },
});
