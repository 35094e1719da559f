import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import type { GlossaryEntry } from '@/i18n/glossary/glossaryEntry';
import { isZhLang } from '@/i18n/languageGroups';
import { glossaryHits } from '@/i18n/textTranslation';

import { TermExplanation } from './TermExplanation';
import { useExplanations, type Explanation } from './useExplanations';

type GlossarySheetProps = { open: boolean; text: string; onClose: () => void };

/** Explains the terms of a text: in a line, and at length when one is opened. */
export function GlossarySheet({ open, text, onClose }: GlossarySheetProps) {
  const { palette, t } = useSettings();
  const explanations = useExplanations();
  const terms = glossaryHits(text);
  return (
    <Sheet open={open} title={t('名词释义')} onClose={onClose}>
      {terms.map((entry, index) => (
        <View key={entry.zh} style={index > 0 && [styles.next, { borderColor: palette.border }]}>
          <Term
            entry={entry}
            explanation={explanations.of(entry)}
            onPress={() => void explanations.toggle(entry)}
          />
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

type TermProps = { entry: GlossaryEntry; explanation: Explanation; onPress: () => void };

function Term({ entry: { zh, py, en, gloss }, explanation, onPress }: TermProps) {
  const { resolvedLanguage } = useSettings();
  const { isOpen } = explanation;
  return (
    <Touch aria-expanded={!!isOpen} onPress={onPress} style={styles.term}>
      <View style={styles.head}>
        <View style={styles.name}>
          <Text size="heading" weight="700">
            {zh}
          </Text>
          <Text size="detail" tone="primaryDeep" style={styles.sound}>
            {py}
          </Text>
        </View>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} tone="dim" />
      </View>
      <Text size="detail">{en}</Text>
      {/* The line is written in Chinese alone. */}
      {isZhLang(resolvedLanguage) && (
        <Text size="note" tone="sub">
          {gloss}
        </Text>
      )}
      {isOpen && <TermExplanation explanation={explanation} />}
    </Touch>
  );
}

const styles = StyleSheet.create({
  next: { paddingTop: 12, borderTopWidth: StyleSheet.hairlineWidth },
  term: { minHeight: 44, gap: 2 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  sound: { fontStyle: 'italic' },
  none: { textAlign: 'center', paddingVertical: 32 },
});
