import { useState, type ReactNode } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { MAX_FONT_SCALE } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';

import { Text, useTypeSize } from './Text';

type FieldProps = Omit<TextInputProps, 'style'> & {
  label: string;
  /** What is wrong with the value. */
  error?: string;
  /** Stands at the field's end: a unit, or a button such as the one that sends a code. */
  right?: ReactNode;
};

/** Characters of a text's width in units of its type size. */
const widthOf = (text: string) => [...text].reduce((width, char) => width + (char > '\u2e80' ? 1 : 0.5), 0);

export function Field({ label, error, right, onFocus, onBlur, ...input }: FieldProps) {
  const { palette } = useSettings();
  const typeSize = useTypeSize();
  const [isFocused, setIsFocused] = useState(false);
  const [room, setRoom] = useState(0);
  const size = typeSize(16);
  // A hint that is longer than its field is set smaller, not cut.
  const hintFits = room / widthOf(input.placeholder ?? '');
  const fontSize =
    input.value === '' && room && !input.multiline ? Math.max(typeSize(12), Math.min(size, hintFits)) : size;
  const edge = error ? palette.danger : isFocused ? palette.primary : hexToRgba(palette.dim, 0.45);

  return (
    <View style={styles.field}>
      <Text size={13} weight="600" tone="sub" style={styles.label}>
        {label}
      </Text>
      <View style={[styles.frame, { backgroundColor: palette.card, borderColor: edge }]}>
        <TextInput
          aria-label={label}
          aria-invalid={!!error}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          placeholderTextColor={palette.dim}
          selectionColor={palette.primary}
          {...input}
          onLayout={(event) => setRoom(event.nativeEvent.layout.width)}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          style={[styles.input, input.multiline && styles.tall, { color: palette.text, fontSize }]}
        />
        {right}
      </View>
      {!!error && (
        <Text role="alert" aria-live="polite" size={13} tone="danger" style={styles.label}>
          {error}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  // As wide as its words: an English label in an Arabic page begins where the page's lines do.
  label: { alignSelf: 'flex-start', marginHorizontal: 4 },
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 50,
    paddingHorizontal: 14,
    borderWidth: 1.5,
    borderRadius: 16,
  },
  // The frame shows the focus.
  input: { flex: 1, minWidth: 0, minHeight: 47, paddingVertical: 10, outlineWidth: 0 },
  tall: { minHeight: 112, textAlignVertical: 'top' },
});
