import { StyleSheet, View } from 'react-native';

import { Text } from '@/core/screen/Text';
import { useSettings } from '@/core/preferences/SettingsProvider';

const LIGHT = ['#7853FD', '#2D1B69'] as const;
const DARK = ['#B7A5FF', '#F1EDFE'] as const;

/** The first part of the title keeps the first colour. */
const STEADY = 0.3;

/** A short title whose characters go from one colour into another. */
export function GradientTitle({ text }: { text: string }) {
  const { isDark } = useSettings();
  const characters = [...text];
  const [from, to] = isDark ? DARK : LIGHT;
  return (
    <View accessible role="heading" aria-label={text} style={styles.row}>
      {characters.map((character, index) => {
        const place = characters.length > 1 ? index / (characters.length - 1) : 0;
        const color = lerpColor(from, to, Math.max(0, (place - STEADY) / (1 - STEADY)));
        return (
          <Text key={index} size={22} weight="800" style={{ color }}>
            {character}
          </Text>
        );
      })}
    </View>
  );
}

const hexToRgb = (color: string) => [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16));

function lerpColor(from: string, to: string, share: number): string {
  const end = hexToRgb(to);
  const mixed = hexToRgb(from).map((start, channel) => Math.round(start + (end[channel] - start) * share));
  return `#${mixed.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
