import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Text } from '@/core/screen/Text';
import { withUnit } from '@/i18n/units';

import { ListeningRing } from './ListeningRing';

export function WenRecording({ secondsLeft, onFinish }: { secondsLeft: number; onFinish: () => unknown }) {
  const { t, resolvedLanguage } = useSettings();
  return (
    <View style={styles.view}>
      <ListeningRing />
      <Text role="timer" size="figure" weight="700" tone="primaryDeep">
        {withUnit(secondsLeft, 's', resolvedLanguage)}
      </Text>
      <View style={styles.words}>
        <Text size="heading" weight="600" style={styles.centred}>
          {t('请用自然语速朗读或说话')}
        </Text>
        <Text size="detail" tone="sub" style={styles.centred}>
          {t('（如诵读一段文字、描述今日感受）')}
        </Text>
      </View>
      <View style={styles.button}>
        <Button label={t('完成录音')} onPress={onFinish} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', gap: 18, paddingVertical: 24 },
  words: { gap: 4 },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
