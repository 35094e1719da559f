import { Text as NativeText } from 'react-native';

import { Text } from '@/core/screen/Text';
import { useSettings } from '@/core/preferences/SettingsProvider';

const LIGHT = ['#7853FD', '#2D1B69'] as const;
const DARK = ['#B7A5FF', '#F1EDFE'] as const;

/** The first part of the title keeps the first colour. */
const STEADY = 0.3;

/** Signs that are written on a letter stay with it. */
const LETTERS = /\P{M}\p{M}*/gu;

/** A short title whose letters go from one colour into another. */
export function GradientTitle({ text }: { text: string }) {
  const { isDark } = useSettings();
  const letters = text.match(LETTERS) ?? [];
  const [from, to] = isDark ? DARK : LIGHT;
  // One text with colours in it: Arabic letters join only within a text.
  return (
    <Text role="heading" aria-label={text} size={22} weight="800">
      {letters.map((letter, index) => {
        const place = letters.length > 1 ? index / (letters.length - 1) : 0;
        const color = lerpColor(from, to, Math.max(0, (place - STEADY) / (1 - STEADY)));
        return (
          <NativeText key={index} style={{ color }}>
            {letter}
          </NativeText>
        );
      })}
    </Text>
  );
}

const hexToRgb = (color: string) => [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16));

function lerpColor(from: string, to: string, share: number): string {
  const end = hexToRgb(to);
  const mixed = hexToRgb(from).map((start, channel) => Math.round(start + (end[channel] - start) * share));
  return `#${mixed.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}
