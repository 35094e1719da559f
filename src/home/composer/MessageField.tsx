import type { ComponentRef, Ref } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { useTypeSize } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { MAX_FONT_SCALE } from '@/core/theme/responsive';

import { GROWS, KEEPS_FOCUS } from './fieldManners';

export type FieldHandle = ComponentRef<typeof TextInput>;

type MessageFieldProps = {
  ref: Ref<FieldHandle>;
  text: string;
  isRaised: boolean;
  onChangeText: (text: string) => void;
  onFocus: () => void;
  onBlur: () => void;
  onExpand: () => void;
};

/** One line that grows while it is written in. */
export function MessageField({ ref, text, isRaised, onExpand, ...events }: MessageFieldProps) {
  const { palette, t } = useSettings();
  const typeSize = useTypeSize();
  const lineHeight = typeSize(22);
  return (
    <View style={styles.frame}>
      <TextInput
        ref={ref}
        multiline
        numberOfLines={1}
        aria-label={t('发消息或语音')}
        placeholder={t('发消息或语音')}
        placeholderTextColor={palette.dim}
        selectionColor={palette.primary}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        value={text}
        {...events}
        style={[
          styles.field,
          GROWS,
          { color: palette.text, fontSize: typeSize(16), lineHeight },
          { maxHeight: (isRaised ? 4 : 1) * lineHeight + 22 },
        ]}
      />
      {isRaised && text.trim() !== '' && (
        <Touch {...KEEPS_FOCUS} aria-label={t('全屏编辑')} onPress={onExpand} style={styles.expand}>
          <Icon name="expand-outline" size={16} tone="dim" />
        </Touch>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, minWidth: 0, flexDirection: 'row' },
  field: { flex: 1, minWidth: 0, minHeight: 44, paddingVertical: 11, paddingHorizontal: 4, outlineWidth: 0 },
  expand: { width: 36, height: 44, alignItems: 'center', justifyContent: 'center' },
});
