import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { GOLD_LINE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import { AI_STYLE_OPTIONS } from './aiStyles';

/** What an answer will sound like. */
export function StylePreview() {
  const { prefs, t } = useSettings();
  const { aiAddress: name, aiStyle } = prefs;
  // A stored style can be one that this build does not know.
  const { sample } = AI_STYLE_OPTIONS.find(({ key }) => key === aiStyle) ?? AI_STYLE_OPTIONS[0];
  return (
    <View style={styles.preview}>
      <Text size="detail" weight="600" tone="primaryDeep">
        {t('澄岚') + (name && tpl(t, ' · 称呼你为「{name}」', { name }))}
      </Text>
      <View style={styles.answer}>
        <Text>{name ? tpl(t, '{name}，{text}', { name, text: t(sample) }) : t(sample)}</Text>
        {prefs.aiClassicQuote && (
          <Text size="detail" tone="sub" style={styles.quote}>
            {t('—— 将附典籍依据，如《灵枢·阴阳二十五人》')}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  preview: { padding: 16, gap: 10 },
  answer: { gap: 8, paddingStart: 12, borderStartWidth: 2, borderColor: GOLD_LINE },
  quote: { fontStyle: 'italic' },
});
