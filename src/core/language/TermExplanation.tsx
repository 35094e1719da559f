import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

import type { Explanation } from './useExplanations';

/** What is said of a term at length, or that it is on its way. */
export function TermExplanation({ explanation: { isLoading, text } }: { explanation: Explanation }) {
  const { palette, t } = useSettings();
  return (
    <View style={[styles.panel, { backgroundColor: palette.primaryLight }]}>
      <Text size="detail" weight="700" tone="primaryDeep">
        {t('详细注释')}
      </Text>
      {isLoading ? (
        <View style={styles.loading}>
          <ActivityIndicator size="small" color={palette.primary} />
          <Text size="detail" tone="sub">
            {t('正在生成注释…')}
          </Text>
        </View>
      ) : (
        <Text size="body">{text || t('注释暂不可用，请稍后再试')}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 4, padding: 12, borderRadius: 14 },
  loading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
