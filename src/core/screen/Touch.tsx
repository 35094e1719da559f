import { Pressable, StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { inReadersForm } from '@/i18n/dayInFigures';

import { pressedState } from './press/pressedState';

export type TouchProps = Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle> };

/** Anything that can be pressed: a button to screen readers, dimmed while a finger is on it. */
export function Touch({ style, 'aria-label': label, ...rest }: TouchProps) {
  return (
    <Pressable
      role="button"
      {...rest}
      aria-label={label && inReadersForm(label)}
      {...pressedState(rest)}
      style={({ pressed }) => [style, pressed && styles.pressed, rest.disabled && styles.disabled]}
    />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.7 }, disabled: { opacity: 0.5 } });
