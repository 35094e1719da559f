import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Text } from '@/core/screen/Text';

import { archiveFailureTextKey, type ArchiveFailureKind } from './archiveFailure';

/** Stands in place of a section that could not be loaded. */
export function SectionError({ onRetry, kind }: { onRetry: () => void; kind?: ArchiveFailureKind | null }) {
  const { t } = useSettings();
  return (
    <View style={styles.block}>
      <Text size="body" tone="sub" style={styles.centred}>
        {t(kind ? archiveFailureTextKey(kind) : '加载失败，请检查网络')}
      </Text>
      <Button kind="quiet" label={t('重试')} onPress={onRetry} />
    </View>
  );
}

/** Stands there until a section is complete. */
export function Loading() {
  const { palette, t } = useSettings();
  return (
    <View style={styles.block}>
      <ActivityIndicator color={palette.primary} aria-label={t('加载中…')} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 14, marginVertical: 40 },
  centred: { textAlign: 'center' },
});
