import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { glossaryHits } from '@/i18n/textTranslation';

type GlossarySheetProps = { open: boolean; text: string; onClose: () => void };

/** Explains the terms of a text. */
export function GlossarySheet({ open, text, onClose }: GlossarySheetProps) {
  const { palette, t } = useSettings();
  const terms = glossaryHits(text);
  return (
    <Sheet open={open} title={t('名词释义')} onClose={onClose}>
      {terms.map(({ zh, py, en, gloss }, index) => (
        <View key={zh} style={[styles.term, index > 0 && [styles.next, { borderColor: palette.border }]]}>
          <View style={styles.name}>
            <Text size={16} weight="700">
              {zh}
            </Text>
            <Text size={13} tone="primaryDeep" style={styles.sound}>
              {py}
            </Text>
          </View>
          <Text size={13}>{en}</Text>
          <Text size={12} tone="sub">
            {gloss}
          </Text>
        </View>
      ))}
      {terms.length === 0 && (
        <Text tone="sub" style={styles.none}>
          {t('这条消息没有识别到中医或传统文化名词')}
        </Text>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  term: { gap: 2 },
  next: { paddingTop: 12, borderTopWidth: StyleSheet.hairlineWidth },
  name: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  sound: { fontStyle: 'italic' },
  none: { textAlign: 'center', paddingVertical: 32 },
});
