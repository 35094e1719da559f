import { StyleSheet, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { IconButton } from '@/core/screen/IconButton';
import { PageLayer } from '@/core/screen/layers/PageLayer';
import { Text, useTypeSize } from '@/core/screen/Text';
import { useTextAlign } from '@/core/screen/text/readingDirection';
import { useHint } from '@/core/screen/text/readingOrder';
import { CONTENT_MAX_W, MAX_FONT_SCALE } from '@/core/theme/responsive';

type MessageEditorProps = {
  open: boolean;
  text: string;
  onChangeText: (text: string) => void;
  onSend: () => void;
  onClose: () => void;
};

/** A whole screen for a long message. */
export function MessageEditor({ open, text, onChangeText, onSend, onClose }: MessageEditorProps) {
  const { palette, t } = useSettings();
  const typeSize = useTypeSize();
  const align = useTextAlign();
  const hint = useHint();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <PageLayer open={open} label={t('编辑消息')} onClose={onClose}>
      <View
        style={[
          styles.page,
          { backgroundColor: palette.bg, paddingTop: top + 8, paddingBottom: bottom + 12 },
        ]}
      >
        <View style={styles.column}>
          <View style={styles.head}>
            <IconButton icon="chevron-down" label={t('收起')} onPress={onClose} />
            <Text role="heading" size="heading" weight="700">
              {t('编辑消息')}
            </Text>
            <IconButton icon="contract-outline" label={t('还原')} onPress={onClose} />
          </View>
          <TextInput
            autoFocus
            multiline
            aria-label={t('编辑消息')}
            {...hint(`${t('输入消息内容')}...`)}
            selectionColor={palette.primary}
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            value={text}
            onChangeText={onChangeText}
            style={[
              styles.field,
              { color: palette.text, backgroundColor: palette.card },
              { fontSize: typeSize('heading'), lineHeight: typeSize(26) },
              align,
            ]}
          />
          <View style={styles.foot}>
            <Text size="detail" tone="sub">
              {text.length} {t('字')}
            </Text>
            <Button icon="arrow-up" label={t('发送')} disabled={!text.trim()} onPress={onSend} />
          </View>
        </View>
      </View>
    </PageLayer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  column: { flex: 1, width: '100%', maxWidth: CONTENT_MAX_W, paddingHorizontal: 16, gap: 14 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  field: { flex: 1, padding: 18, borderRadius: 24, textAlignVertical: 'top', outlineWidth: 0 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
