import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { glide } from '@/core/screen/motion/motion';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { GLASS, LEGIBLE } from './night';

type CircleBtnProps = {
  icon: IconName;
  label: string;
  onPress: () => void;
  /** Stands out: something is on, or has been cut off. What only does something has none. */
  isOn?: boolean;
  /** In place of the dark glass. */
  color?: string;
  size?: number;
  /** A handset that lies is hung up. */
  isLaidDown?: boolean;
  disabled?: boolean;
  /** In place of the icon. */
  children?: ReactNode;
};

/** What can be done in a call, as a light in the dark with its name below. */
export function CircleBtn({
  icon,
  label,
  onPress,
  isOn,
  color,
  size = 56,
  isLaidDown,
  disabled,
  children,
}: CircleBtnProps) {
  const { palette } = useSettings();
  const [scale] = useState(() => new Animated.Value(1));
  const disc = {
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: color ?? (isOn ? palette.text : GLASS),
    borderColor: color ? 'transparent' : palette.border,
  };
  return (
    <Touch
      aria-label={label}
      aria-pressed={isOn}
      onPress={onPress}
      onPressIn={() => glide(scale, 0.9, 120)}
      onPressOut={() => glide(scale, 1, 240)}
      disabled={disabled}
      style={styles.button}
    >
      <Animated.View style={[styles.disc, disc, { transform: [{ scale }] }]}>
        {children || (
          <View style={isLaidDown && styles.laidDown}>
            <Icon name={icon} size={size * 0.42} color={isOn && !color ? palette.bg : palette.text} />
          </View>
        )}
      </Animated.View>
      <Text size="note" numberOfLines={1} style={LEGIBLE}>
        {label}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, maxWidth: 96, alignItems: 'center', gap: 6 },
  disc: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  laidDown: { transform: [{ rotate: '135deg' }] },
});
