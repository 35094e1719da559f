import type { ReactNode, Ref } from 'react';
import {
  StyleSheet,
  Text as NativeText,
  type TextInstance,
  type TextProps as NativeTextProps,
  type TextStyle,
} from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import type { Palette } from '@/core/theme/palettes';
import { MAX_FONT_SCALE, REACH } from '@/core/theme/responsive';
import { inkOf } from '@/core/theme/skins';
import { pointsOf, type TypeSize } from '@/core/theme/type';

import { headingLevel } from './text/headingLevel';
import { useTextAlign } from './text/readingDirection';
import { useReadingOrder } from './text/readingOrder';

export type TextProps = NativeTextProps & {
  ref?: Ref<TextInstance>;
  /** What it is for: the reader's type size is applied to that. */
  size?: TypeSize;
  weight?: TextStyle['fontWeight'];
  tone?: keyof Palette;
  /** In place of a tone, what says something by its colour. */
  color?: string;
};

/** They can be read anywhere, or stand on a ground of their own. */
const AS_THEY_ARE: readonly (keyof Palette)[] = ['text', 'card', 'bg'];

/** Turns a design size into the size for this person before this screen. */
export function useTypeSize() {
  const { fs } = useSettings();
  return (size: TypeSize) => Math.round(fs(pointsOf(size)) * REACH);
}

/** Marks above a vowel above a letter, or below it. */
const THAI_MARKS = /[\u0e31\u0e34-\u0e3a\u0e47-\u0e4e]/;

/** A line that is tight for other scripts would cut them. */
function roomForMarks({ children, style }: TextProps, ownSize: number): TextStyle | undefined {
  if (typeof children !== 'string' || !THAI_MARKS.test(children)) return undefined;
  const { fontSize = ownSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  const least = Math.ceil(fontSize * 1.4);
  return lineHeight !== undefined && lineHeight < least ? { lineHeight: least } : undefined;
}

/** Scripts that nobody slants. */
const UPRIGHT = /[\p{Script=Arabic}\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}]/u;
const upright = (children: ReactNode): TextStyle | undefined =>
  UPRIGHT.test(String(children)) ? { fontStyle: 'normal' } : undefined;

/** A text in the theme's type. What stands out inside it is React Native's own `Text`, which inherits. */
export function Text({
  size = 'reading',
  weight,
  tone = 'text',
  color,
  style,
  children,
  ...rest
}: TextProps) {
  const { palette, isDark } = useSettings();
  const ink = !color && AS_THEY_ARE.includes(tone) ? palette[tone] : inkOf(color ?? palette[tone], isDark);
  const fontSize = useTypeSize()(size);
  const align = useTextAlign(style);
  const ordered = useReadingOrder();
  return (
    <NativeText
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      lineBreakStrategyIOS="hangul-word"
      {...rest}
      {...headingLevel(rest)}
      style={[
        { color: ink, fontSize, lineHeight: Math.round(fontSize * 1.5), fontWeight: weight },
        style,
        align,
        roomForMarks({ children, style }, fontSize),
        upright(children),
      ]}
    >
      {ordered(children)}
    </NativeText>
  );
}
