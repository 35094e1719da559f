import { useState, type ComponentRef, type ReactNode, type Ref } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useTypeSize } from '@/core/screen/Text';
import { useTextAlign } from '@/core/screen/text/readingDirection';
import { useHint } from '@/core/screen/text/readingOrder';
import { widthOf } from '@/core/screen/text/widthOf';
import { MAX_FONT_SCALE, REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';

import { AFTER_ENTER } from './afterEnter';
import { useLabel } from './Labelled';

export type FieldHandle = ComponentRef<typeof TextInput>;

type TextBoxProps = Omit<TextInputProps, 'style'> & {
  ref?: Ref<FieldHandle>;
  isWrong?: boolean;
  /** Stands at the box's end: a unit, or a button such as the one that sends a code. */
  right?: ReactNode;
};

/** Where text is typed. It does alone where no name is needed above it, such as for a search. */
export function TextBox({ isWrong = false, right, onFocus, onBlur, ...input }: TextBoxProps) {
  const { palette } = useSettings();
  const typeSize = useTypeSize();
  const align = useTextAlign();
  const hint = useHint();
  const label = useLabel(input['aria-label']);
  const [isFocused, setIsFocused] = useState(false);
  const [room, setRoom] = useState(0);
  const size = typeSize('heading');
  // A hint that is longer than its field is set smaller, not cut.
  const hintFits = room / widthOf(input.placeholder ?? '');
  const fontSize =
    input.value === '' && room && !input.multiline
      ? Math.max(typeSize('note'), Math.min(size, hintFits))
      : size;
  const edge = isWrong ? palette.danger : isFocused ? palette.primary : hexToRgba(palette.dim, 0.45);

  return (
    <View style={[styles.frame, { backgroundColor: palette.card, borderColor: edge }]}>
      <TextInput
        aria-invalid={isWrong}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        selectionColor={palette.primary}
        {...(!input.multiline && AFTER_ENTER)}
        {...input}
        {...hint(input.placeholder)}
        aria-label={label || input.placeholder}
        onLayout={(event) => setRoom(event.nativeEvent.layout.width)}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        style={[styles.input, input.multiline && styles.tall, { color: palette.text, fontSize }, align]}
      />
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 50 * REACH,
    paddingHorizontal: 14 * REACH,
    borderWidth: 1.5,
    borderRadius: 16 * REACH,
  },
  // The frame shows the focus.
  input: { flex: 1, minWidth: 0, minHeight: 47 * REACH, paddingVertical: 10, outlineWidth: 0 },
  tall: { minHeight: 112, textAlignVertical: 'top' },
});
