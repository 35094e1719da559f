import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import type { FieldHandle } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useTypeSize } from '@/core/screen/Text';
import { useTextAlign } from '@/core/screen/text/readingDirection';
import { useHint } from '@/core/screen/text/readingOrder';
import { MAX_FONT_SCALE } from '@/core/theme/responsive';

import { GROWS, KEEPS_TO_ONE_LINE, STARTS_WITH_ONE_LINE } from './fieldManners';

export type ComposerFieldProps = Pick<
  TextInputProps,
  'value' | 'placeholder' | 'maxLength' | 'onChangeText' | 'onFocus' | 'onBlur'
> & {
  ref: Ref<FieldHandle>;
  isRaised: boolean;
};

/** One line that grows while it is written in. */
export function ComposerField({ ref, isRaised, ...field }: ComposerFieldProps) {
  const { palette } = useSettings();
  const typeSize = useTypeSize();
  const align = useTextAlign();
  const hint = useHint();
  const lineHeight = typeSize(22);
  return (
    <TextInput
      ref={ref}
      multiline
      {...STARTS_WITH_ONE_LINE}
      aria-label={field.placeholder}
      selectionColor={palette.primary}
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      {...field}
      {...hint(field.placeholder)}
      style={[
        styles.field,
        GROWS,
        !field.value && KEEPS_TO_ONE_LINE,
        { color: palette.text, fontSize: typeSize('heading'), lineHeight },
        { maxHeight: (isRaised ? 4 : 1) * lineHeight + 22 },
        align,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  field: { flex: 1, minWidth: 0, minHeight: 44, paddingVertical: 11, paddingHorizontal: 4, outlineWidth: 0 },
});
