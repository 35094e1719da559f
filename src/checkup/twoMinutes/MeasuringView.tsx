import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useStayAwake } from '@/core/screen/presence/stayAwake';
import { Text } from '@/core/screen/Text';
import { deviceNameIn } from '@/core/devices/deviceRecords';

import { temperatureText, type RingReadings } from '../ring/ringReadings';
import { ProgressRing } from './ProgressRing';

type MeasuringViewProps = {
  seconds: number;
  deviceName?: string;
  /** Of what is being measured now, in percent. */
  progress: number | null;
  readings: RingReadings;
};

/** The time, and what the ring has read so far. */
export function MeasuringView({ seconds, deviceName, progress, readings }: MeasuringViewProps) {
  const { palette, t } = useSettings();
  useStayAwake();
  const { heartRate, bloodOxygen, temperature } = readings;
  const live = [
    heartRate && { value: Math.round(heartRate), unit: t('次/分') },
    bloodOxygen && { value: Math.round(bloodOxygen), unit: t('% 血氧') },
    temperature && { value: temperatureText(temperature), unit: t('℃ 体温') },
  ].filter((reading) => !!reading);
  return (
    <View style={styles.view}>
      <ProgressRing seconds={seconds} />
      <Text size="body" tone="sub" style={styles.centred}>
        {`${t('请保持放松与静止，正在通过')} ${deviceName ? deviceNameIn(t, deviceName) : t('设备')} ${t('采集体征数据')}`}
      </Text>
      {progress !== null && (
        <Text size="detail" tone="sub">
          {`${t('本项采集进度')} ${Math.round(progress)}%`}
        </Text>
      )}
      {live.length > 0 && (
        <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
          {live.map(({ value, unit }) => (
            <View key={unit} style={styles.reading}>
              <Text size="display" weight="700">
                {value}
              </Text>
              <Text size="note" tone="sub">
                {unit}
              </Text>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  centred: { textAlign: 'center' },
  card: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    padding: 16,
    borderRadius: 20,
    borderWidth: 1,
  },
  reading: { alignItems: 'center' },
});
