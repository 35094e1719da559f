import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import { plainNumber } from '@/core/form/plainNumber';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useTypeSize } from '@/core/screen/Text';
import { MAX_FONT_SCALE } from '@/core/theme/responsive';

type NumFieldProps = {
  /** What it bounds, for those who cannot see where it stands. */
  label: string;
  /** Null is not checked. */
  value: number | null;
  placeholder: string;
  width?: number;
  onCommit: (value: number | null) => void;
};

/** What was typed, to one decimal; null when it is no number. */
function boundIn(typed: string): number | null {
  const text = plainNumber(typed).trim();
  const value = text ? Number(text) : NaN;
  return Number.isFinite(value) ? Math.round(value * 10) / 10 : null;
}

/** One bound. It counts as soon as it is typed. */
export function NumField({ label, value, placeholder, width = 64, onCommit }: NumFieldProps) {
  const { palette } = useSettings();
  const typeSize = useTypeSize();
  /** As it is typed: "37." is on its way to a number. */
  const [typed, setTyped] = useState<string>();
  return (
    <TextInput
      aria-label={label}
      inputMode="decimal"
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      placeholder={placeholder}
      placeholderTextColor={palette.dim}
      selectionColor={palette.primary}
      value={typed ?? String(value ?? '')}
      onChangeText={(text) => {
        setTyped(text);
        onCommit(boundIn(text));
      }}
      onBlur={() => setTyped(undefined)}
      style={[
        styles.field,
        { width: typeSize(width), fontSize: typeSize(15), color: palette.text },
        { borderColor: palette.border, backgroundColor: palette.primaryLight },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  field: { minHeight: 44, borderWidth: 1, borderRadius: 12, paddingHorizontal: 6, textAlign: 'center' },
});
