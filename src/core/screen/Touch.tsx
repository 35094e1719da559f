import type { ReactNode } from 'react';
import { Pressable, StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { inReadersForm } from '@/i18n/dayInFigures';

import { prepareWay } from '../navigation/openScreen';

import { pressedState } from './press/pressedState';
import { Slop } from './press/Slop';

export type TouchProps = Omit<PressableProps, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Anything that can be pressed: a button to screen readers, dimmed while a finger is on it. */
export function Touch({ style, children, 'aria-label': label, ...rest }: TouchProps) {
  return (
    <Pressable
      role="button"
      {...rest}
      aria-label={label && inReadersForm(label)}
      {...pressedState(rest)}
      onPressIn={(event) => {
        prepareWay(rest.onPress);
        rest.onPressIn?.(event);
      }}
      style={({ pressed }) => [style, pressed && styles.pressed, rest.disabled && styles.disabled]}
    >
      {rest.hitSlop && <Slop by={rest.hitSlop} />}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.7 }, disabled: { opacity: 0.5 } });
