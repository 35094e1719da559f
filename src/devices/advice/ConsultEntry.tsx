import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { AdviceBlock } from './AdviceBlock';

type ConsultEntryProps = { embedded: boolean; text: string; onPress: () => void };

/** The way into a conversation about the page. */
export function ConsultEntry({ embedded, text, onPress }: ConsultEntryProps) {
  const { t } = useSettings();
  return (
    <Touch onPress={onPress}>
      <AdviceBlock embedded={embedded}>
        <View style={styles.row}>
          <Icon name="sparkles" tone="primaryDeep" />
          <View style={styles.words}>
            <Text weight="700">{t('咨询AI · 深度分析')}</Text>
            <Text size="detail" tone="sub">
              {text}
            </Text>
          </View>
          <Icon name="chevron-forward" size={16} tone="dim" />
        </View>
      </AdviceBlock>
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  words: { flex: 1, gap: 2 },
});
