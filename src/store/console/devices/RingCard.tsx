import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { asLength } from '@/almanac/clock';
import { REACH } from '@/core/theme/responsive';
import { GhostBtn } from '@/store/kit/buttons';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';

import { DeviceCard } from './DeviceCard';
import { Metric } from './Metric';
import type { CustomerRing } from './useRingVitals';

type RingCardProps = {
  ring: CustomerRing;
  onConnect: () => void;
  onDisconnect: () => void;
  onMeasure: () => void;
};

export function RingCard({ ring, onConnect, onDisconnect, onMeasure }: RingCardProps) {
  const { vitals, linked, isConnecting, measuring, lastAt, error } = ring;
  const toggle = linked ? (
    <GhostBtn tone="danger" label="断开" onPress={onDisconnect} />
  ) : (
    <GhostBtn
      label={isConnecting ? '搜索中…' : '连接'}
      disabled={isConnecting || !ring.isSupported}
      onPress={onConnect}
    />
  );
  return (
    <DeviceCard
      icon="ellipse-outline"
      title="智能戒指"
      status={statusOf(ring)}
      tone={linked ? 'green' : isConnecting ? 'gold' : 'dim'}
      end={toggle}
    >
      <View style={styles.metrics}>
        <Metric label="心率" value={vitals.hr} unit=" bpm" tone="red" />
        <Metric label="血氧" value={vitals.spo2} unit="%" tone="green" />
        <Metric label="体温" value={vitals.temp} unit="℃" tone="gold" />
        <Metric label="HRV" value={vitals.hrv} unit=" ms" />
        <Metric label="佩戴状态" value={linked ? '已连接' : '未连接'} tone="dim" />
      </View>
      {measuring ? (
        <View style={styles.measuring}>
          <ActivityIndicator color={MK.gold} />
          <ConsoleText size="body" tone="gold">
            {measuring}
          </ConsoleText>
        </View>
      ) : (
        <GhostBtn
          tone="gold"
          icon="pulse-outline"
          label={lastAt ? '再取一次体征' : '取一次体征'}
          disabled={!linked}
          onPress={onMeasure}
        />
      )}
      {!!error && (
        <ConsoleText size="detail" tone="red">
          {error}
        </ConsoleText>
      )}
    </DeviceCard>
  );
}

function statusOf({ isSupported, isConnecting, linked, lastAt }: CustomerRing): string {
  if (!isSupported) return '当前设备不支持蓝牙戒指';
  if (isConnecting) return '正在搜索附近的戒指…';
  if (!linked) return '未连接';
  return `已连接 · ${lastAt ? `${clockTime(new Date(lastAt))} 取数` : '尚未取数'}`;
}

const clockTime = (time: Date) => asLength(time.getHours() * 60 + time.getMinutes());

const styles = StyleSheet.create({
  metrics: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 * REACH },
  /** In the place of the button, as high as that. */
  measuring: {
    minHeight: 44 * REACH,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10 * REACH,
  },
});
