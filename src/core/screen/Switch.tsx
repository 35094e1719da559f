import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';

import { WHITE } from '../theme/tokens';
import { glide } from './motion/motion';
import { LEFT_TO_RIGHT } from './text/leftToRight';
import { Touch } from './Touch';

type SwitchProps = { label: string; value: boolean; onChange: (value: boolean) => void; disabled?: boolean };

export function Switch({ label, value, onChange, disabled }: SwitchProps) {
  const { palette } = useSettings();
  const [position] = useState(() => new Animated.Value(value ? 1 : 0));
  useEffect(() => glide(position, value ? 1 : 0, 180), [position, value]);

  return (
    <Touch
      role="switch"
      aria-label={label}
      aria-checked={value}
      disabled={disabled}
      onPress={() => onChange(!value)}
      style={styles.surface}
    >
      <View style={[styles.track, LEFT_TO_RIGHT, { backgroundColor: palette.dim }]}>
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            styles.track,
            { backgroundColor: palette.primary, opacity: position },
          ]}
        />
        <Animated.View
          style={[
            styles.thumb,
            {
              transform: [{ translateX: position.interpolate({ inputRange: [0, 1], outputRange: [0, 20] }) }],
            },
          ]}
        />
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  surface: { minHeight: 44, marginVertical: -8, justifyContent: 'center' },
  // On is at the same end in every language, as the thumb moves by a fixed distance.
  track: { width: 50, height: 30, borderRadius: 15, padding: 3 },
  thumb: {
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: WHITE,
    boxShadow: '0 1px 4px rgba(20, 10, 50, 0.25)',
  },
});
