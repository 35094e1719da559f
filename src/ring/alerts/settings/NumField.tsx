import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import { plainNumber } from '@/core/form/plainNumber';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useTypeSize } from '@/core/screen/Text';
import { useHint } from '@/core/screen/text/readingOrder';
import { MAX_FONT_SCALE } from '@/core/theme/responsive';
import { asTypedThere } from '@/i18n/dayInFigures';

type NumFieldProps = {
  /** What it bounds, for those who cannot see where it stands. */
  label: string;
  /** Null is not checked. */
  value: number | null;
  placeholder: string;
  width?: number;
  onCommit: (value: number | null) => Promise<unknown>;
};

/** What was typed, to one decimal; null for an empty field, undefined for what is no number. */
function boundIn(typed: string): number | null | undefined {
  const text = plainNumber(typed).trim();
  if (!text) return null;
  const value = Number(text);
  return Number.isFinite(value) ? Math.round(value * 10) / 10 : undefined;
}

/** One bound. It counts once it is typed to the end: on the way to 160 stands a 1. */
export function NumField({ label, value, placeholder, width = 64, onCommit }: NumFieldProps) {
  const { palette } = useSettings();
  const typeSize = useTypeSize();
  const hint = useHint();
  const [typed, setTyped] = useState<string>();
  const commit = async () => {
    const bound = typed === undefined ? undefined : boundIn(typed);
    if (bound !== undefined && bound !== value) await onCommit(bound);
    setTyped(undefined);
  };
  const leave = useEffectEvent(commit);
  // Whoever goes back from the field has typed to the end, too.
  useEffect(() => () => void leave(), []);
  return (
    <TextInput
      aria-label={label}
      inputMode="decimal"
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      {...hint(placeholder)}
      selectionColor={palette.primary}
      value={typed ?? asTypedThere(String(value ?? ''))}
      onChangeText={setTyped}
      onBlur={() => void commit()}
      style={[
        styles.field,
        { width: typeSize(width), fontSize: typeSize('reading'), color: palette.text },
        { borderColor: palette.border, backgroundColor: palette.primaryLight },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  field: { minHeight: 44, borderWidth: 1, borderRadius: 12, paddingHorizontal: 6, textAlign: 'center' },
});
