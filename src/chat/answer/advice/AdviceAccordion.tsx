import { useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/core/screen/Icon';
import { prefersStillness } from '@/core/screen/motion/motion';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { useRichPalette } from '../richPalette';

const FOLD_MS = 210;

type AdviceAccordionProps = { label: string; icon: IconName; summary: string; children: ReactNode };

/** One kind of advice: a line that says what is in it, and the rest once somebody asks. */
export function AdviceAccordion({ label, icon, summary, children }: AdviceAccordionProps) {
  const colors = useRichPalette();
  const [isOpen, setIsOpen] = useState(false);
  const [wasOpen, setWasOpen] = useState(false);
  const [height, setHeight] = useState(0);
  const [openness] = useState(() => new Animated.Value(0));
  const toggle = () => {
    setIsOpen(!isOpen);
    setWasOpen(true);
    Animated.timing(openness, {
      toValue: isOpen ? 0 : 1,
      duration: prefersStillness() ? 0 : FOLD_MS,
      easing: Easing.out(Easing.cubic),
      // No platform moves a height without laying out anew.
      useNativeDriver: false,
    }).start();
  };
  return (
    <View>
      <Touch aria-expanded={isOpen} onPress={toggle} style={styles.head}>
        <View style={[styles.tile, { backgroundColor: colors.faint }]}>
          <Icon name={icon} size={16} color={colors.primary} />
        </View>
        <View style={styles.words}>
          <Text weight="700" color={colors.text}>
            {label}
          </Text>
          {!isOpen && !!summary && (
            <Text size="note" numberOfLines={1} color={colors.secondary}>
              {summary}
            </Text>
          )}
        </View>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} color={colors.secondary} />
      </Touch>
      {wasOpen && (
        <Animated.View
          aria-hidden={!isOpen}
          style={[
            styles.window,
            { height: openness.interpolate({ inputRange: [0, 1], outputRange: [0, height] }) },
            !isOpen && styles.untouchable,
          ]}
        >
          <View
            onLayout={({ nativeEvent }) => setHeight(Math.round(nativeEvent.layout.height))}
            style={styles.body}
          >
            {children}
          </View>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 },
  tile: { width: 32, height: 32, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  window: { overflow: 'hidden' },
  untouchable: { pointerEvents: 'none' },
  body: { position: 'absolute', top: 0, start: 0, end: 0, gap: 14, paddingBottom: 14 },
});
