import { StyleSheet, View } from 'react-native';

import { TermExplanation } from '@/core/language/TermExplanation';
import type { Explanation } from '@/core/language/useExplanations';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { GLOSSARY_CATS, type GlossaryEntry } from '@/i18n/glossary/glossaryEntry';
import { termTranslit } from '@/i18n/termForms';
import { isZhLang } from '@/i18n/languageGroups';
import { tpl } from '@/i18n/tpl';

type TermCardProps = { entry: GlossaryEntry; explanation: Explanation; onPress: () => void };

export function TermCard({ entry, explanation, onPress }: TermCardProps) {
  const { palette, t, resolvedLanguage } = useSettings();
  const { zh, py, en, cat } = entry;
  const { isOpen } = explanation;
  const readsChinese = isZhLang(resolvedLanguage);
  const category = GLOSSARY_CATS.find(({ key }) => key === cat)?.zh ?? cat;
  const facts = [
    [t('中文原名'), readsChinese ? t(zh) : zh],
    [t('拼音'), py],
    [t('英文名称'), en],
    [t('分类'), t(category)],
  ];
  return (
    <Touch
      aria-expanded={!!isOpen}
      onPress={onPress}
      style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}
    >
      <View style={styles.head}>
        <Text size="heading" weight="700" tone="primaryDeep" style={styles.words}>
          {readsChinese ? t(zh) : termTranslit(zh, resolvedLanguage)}
        </Text>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={18} tone="dim" />
      </View>
      <View>
        {facts.map(([label, value]) => (
          <Text key={label} size="detail" tone="sub">
            {tpl(t, '{label}：{value}', { label, value })}
          </Text>
        ))}
      </View>
      {isOpen && <TermExplanation explanation={explanation} />}
      <Text size="note" weight="600" tone="primaryDeep" style={styles.more}>
        {isOpen ? t('收起注释') : t('查看注释')}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: CONTENT_MAX_W - 36,
    alignSelf: 'center',
    gap: 8,
    marginVertical: 6,
    padding: 16,
    borderWidth: 1,
    borderRadius: 20,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  more: { alignSelf: 'flex-end' },
});
