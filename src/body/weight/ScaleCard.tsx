import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useAnnounced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';

import { weightInWords, type BodyKnown } from './bodyRecord';
import { useLiveScale } from './useLiveScale';

/** Whether there is a scale, and what it shows while somebody stands on it. */
export function ScaleCard({ memberName, body }: { memberName: string; body: BodyKnown }) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const { isBound, isScanning, reading, state, keepAgain, confirmation } = useLiveScale(memberName);

  const line = () => {
    if (!isBound) return t('请轻踩体脂秤唤起设备');
    return isScanning ? t('体脂秤实时连接中 · 请上秤站稳') : t('智能体脂秤已连接 · 上秤自动同步');
  };
  const status = () => {
    if (!reading?.stabilized) return t('测量中…');
    if (state === 'failed') return t('尚未同步');
    return state === 'kept' ? t('已同步') : t('读数稳定');
  };
  // Not while it still sways.
  useAnnounced(
    reading?.stabilized
      ? [weightInWords(t, Number(reading.weight.toFixed(1)), body), status()].join('\n')
      : undefined,
  );
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <View style={styles.row}>
        <View style={[styles.dot, { backgroundColor: isBound ? palette.safe : palette.dim }]} />
        <Text size="body" tone="sub" style={styles.words}>
          {line()}
        </Text>
        {!isBound && (
          <View testID="scale-bind-link">
            <TextLink label={t('去连接 ›')} onPress={router.to('/device-bind', { key: 'volai-scale' })} />
          </View>
        )}
      </View>
      {isBound && reading && reading.weight > 0 && (
        <View style={styles.row}>
          <Text size="display" weight="700" style={styles.words}>
            {reading.weight.toFixed(1)}
            {' kg'}
          </Text>
          <Text size="detail" weight="600" tone={state === 'kept' ? 'safe' : 'sub'}>
            {status()}
          </Text>
          {state === 'failed' && <TextLink label={t('重试')} onPress={() => void keepAgain()} />}
        </View>
      )}
      {confirmation && (
        <View style={styles.confirmation}>
          <Text size="detail" tone={confirmation.failure ? 'danger' : 'sub'}>
            {t(confirmation.failure ?? '站在秤上的是你吗？确认后会记住这台秤，并记录这次体重')}
          </Text>
          <Button
            kind="quiet"
            label={t('确认是这台秤')}
            busy={confirmation.isBusy}
            onPress={() => void confirmation.run()}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6, marginHorizontal: 16, padding: 16, borderRadius: 20, borderWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  words: { flex: 1 },
  confirmation: { gap: 10 },
});
