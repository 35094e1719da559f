import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Pane } from '@/core/screen/Pane';
import { useStayAwake } from '@/core/screen/stayAwake';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { useRingConnection } from '@/ring/link/ringLink';

import { MEASURE_SECONDS } from './pulseMeasurement';
import { PulseWave } from './PulseWave';

type PulseMeasuringProps = { elapsed: number; heartRate: number | null; onCancel: () => void };

export function PulseMeasuring({ elapsed, heartRate, onCancel }: PulseMeasuringProps) {
  const { palette, t } = useSettings();
  const isLinked = useRingConnection() === 'connected';
  useStayAwake();
  return (
    <View style={styles.view}>
      <View style={styles.head}>
        <Text role="heading" size={20} weight="700">
          {t('脉诊采集中')}
        </Text>
        <Text size={14} tone="sub" style={styles.centred}>
          {isLinked
            ? t('正在采集指端 PPG 信号并提取脉象特征…')
            : t('未连接戒指，本次仅记录脉位与脉力，不含 PPG 实测')}
        </Text>
      </View>
      <View style={styles.card}>
        <Pane>
          <PulseWave />
          <View style={styles.rate}>
            <Text size={52} weight="700" style={styles.figures}>
              {heartRate ?? '--'}
            </Text>
            <Text size={14} tone="sub">
              {t('次/分')}
            </Text>
          </View>
        </Pane>
      </View>
      <Text role="timer" size={22} weight="600" style={styles.figures}>
        {`${MEASURE_SECONDS - elapsed}s`}
      </Text>
      <View
        role="progressbar"
        aria-label={t('采集进度')}
        aria-valuemin={0}
        aria-valuemax={MEASURE_SECONDS}
        aria-valuenow={elapsed}
        style={[styles.track, { backgroundColor: palette.primaryLight }]}
      >
        <View
          style={[
            styles.done,
            { width: `${(elapsed / MEASURE_SECONDS) * 100}%`, backgroundColor: palette.primary },
          ]}
        />
      </View>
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
  track: { width: '80%', height: 6, borderRadius: 3, overflow: 'hidden' },
  done: { height: 6, borderRadius: 3 },
  centred: { textAlign: 'center' },
});
