import { useState, type ReactNode } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';

import { useTypeSize } from '@/core/screen/Text';
import { MAX_FONT_SCALE, REACH } from '@/core/theme/responsive';

import { MK } from './consolePalette';
import { ConsoleText } from './ConsoleText';

type TextFieldProps = Omit<TextInputProps, 'style'> & {
  /** Stands above the field; without it the placeholder alone says what belongs here. */
  label?: string;
  /** Stands beside the field. */
  right?: ReactNode;
};

export function TextField({ label, right, onFocus, onBlur, ...input }: TextFieldProps) {
  const typeSize = useTypeSize();
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View style={styles.field}>
      {label && (
        <ConsoleText size={13} tone="sub">
          {label}
        </ConsoleText>
      )}
      <View style={styles.row}>
        <TextInput
          aria-label={label ?? input.placeholder}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          placeholderTextColor={MK.dim}
          selectionColor={MK.purple}
          {...input}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          style={[styles.input, isFocused && styles.focused, { fontSize: typeSize(16) }]}
        />
        {right}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 * REACH },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 * REACH },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 50 * REACH,
    paddingHorizontal: 16 * REACH,
    borderRadius: 16 * REACH,
    borderWidth: 1,
    borderColor: MK.lineSoft,
    backgroundColor: MK.card,
    color: MK.text,
    // The border shows the focus.
    outlineWidth: 0,
  },
  focused: { borderColor: MK.purple },
});
