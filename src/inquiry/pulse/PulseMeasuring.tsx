import { StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Pane } from '@/core/screen/Pane';
import { useStayAwake } from '@/core/screen/presence/stayAwake';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { withUnit } from '@/i18n/units';
import { useRingConnection } from '@/ring/link/ringLink';

import { MEASURE_SECONDS } from './pulseMeasurement';
import { PulseWave } from './PulseWave';

type PulseMeasuringProps = { elapsed: number; heartRate: number | null; onCancel: () => void };

export function PulseMeasuring({ elapsed, heartRate, onCancel }: PulseMeasuringProps) {
  const { t, resolvedLanguage } = useSettings();
  const isLinked = useRingConnection() === 'connected';
  useStayAwake();
  return (
    <View style={styles.view}>
      <View style={styles.head}>
        <Text role="heading" size="title" weight="700">
          {t('脉诊采集中')}
        </Text>
        <Text size="body" tone="sub" style={styles.centred}>
          {isLinked
            ? t('正在采集指端 PPG 信号并提取脉象特征…')
            : t('未连接戒指，本次仅记录脉位与脉力，不含 PPG 实测')}
        </Text>
      </View>
      <View style={styles.card}>
        <Pane>
          <PulseWave />
          <View style={styles.rate}>
            <Text size="figure" weight="700" style={styles.figures}>
              {heartRate ?? '--'}
            </Text>
            <Text size="body" tone="sub">
              {t('次/分')}
            </Text>
          </View>
        </Pane>
      </View>
      <Text role="timer" size="title" weight="600" style={styles.figures}>
        {withUnit(MEASURE_SECONDS - elapsed, 's', resolvedLanguage)}
      </Text>
      <FillBar percent={(elapsed / MEASURE_SECONDS) * 100} label={t('采集进度')} style={styles.track} />
      <TextLink label={t('取消测量')} onPress={onCancel} />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20, paddingVertical: 24 },
  head: { alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  card: { alignSelf: 'stretch' },
  rate: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'center', gap: 8 },
  figures: { fontVariant: ['tabular-nums'] },
  track: { width: '80%' },
  centred: { textAlign: 'center' },
});
