import { useState, type ReactNode } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';

import { useTypeSize } from '@/core/screen/Text';
import { MAX_FONT_SCALE, REACH } from '@/core/theme/responsive';

import { MK } from './consolePalette';
import { ConsoleText } from './ConsoleText';

type TextFieldProps = Omit<TextInputProps, 'style' | 'placeholder' | 'value'> & {
  value: string;
  /** Stands above the field; without it the hint alone says what belongs here. */
  label?: string;
  /** Stands in the field while it is empty. */
  hint: string;
  /** Stands beside the field. */
  right?: ReactNode;
};

export function TextField({ label, hint, right, onFocus, onBlur, ...input }: TextFieldProps) {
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
        <View style={styles.box}>
          {/* The system's own placeholder would be cut where the field is narrow. */}
          {!input.value && (
            <View style={styles.hint}>
              <ConsoleText size={14} tone="dim" numberOfLines={2}>
                {hint}
              </ConsoleText>
            </View>
          )}
          <TextInput
            aria-label={label ?? hint}
            maxFontSizeMultiplier={MAX_FONT_SCALE}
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
        </View>
        {right}
      </View>
    </View>
  );
}

const PADDING = 16 * REACH;

const styles = StyleSheet.create({
  field: { gap: 6 * REACH },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 * REACH },
  box: { flex: 1 },
  hint: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    paddingHorizontal: PADDING,
    pointerEvents: 'none',
  },
  input: {
    minHeight: 50 * REACH,
    paddingHorizontal: PADDING,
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
