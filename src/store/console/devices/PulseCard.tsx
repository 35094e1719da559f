import { StyleSheet, View } from 'react-native';

import type { PulseProbe } from '@/store/account/storeDevices';
import { GhostBtn } from '@/store/kit/buttons';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { Pill } from '@/store/kit/Pill';

import { DeviceCard } from './DeviceCard';

const STATES = {
  ready: { label: '已连接', tone: 'green', iconTone: 'green' },
  driver_unavailable: { label: '已绑定 · 未接驱动', tone: 'gold', iconTone: 'gold' },
  no_device: { label: '未绑定', tone: 'mute', iconTone: 'dim' },
  offline: { label: '未连接', tone: 'mute', iconTone: 'dim' },
} as const satisfies Record<PulseProbe['state'], object>;

type PulseCardProps = { pulse: PulseProbe | null; isProbing: boolean; onProbe: () => void };

export function PulseCard({ pulse, isProbing, onProbe }: PulseCardProps) {
  const { label, tone, iconTone } = STATES[pulse?.state ?? 'offline'];
  return (
    <DeviceCard
      icon="hand-left-outline"
      title="脉诊仪 · 寸关尺"
      status={pulse?.hint || '点右侧「检测连接」查询本机脉诊仪状态'}
      tone={iconTone}
      end={
        <GhostBtn
          icon="refresh"
          label={isProbing ? '检测中…' : '检测连接'}
          disabled={isProbing}
          onPress={onProbe}
        />
      }
    >
      <View style={styles.state}>
        <Pill text={label} tone={tone} />
      </View>
      <ConsoleText size="note" tone="dim">
        {
          '连接状态由服务端按门店绑定关系实时查询，不由本机记忆推断：没绑定就是「未绑定」，绑定了但本机缺蓝牙驱动就是「未接驱动」，两种情况报告里都不会出现脉象一节。脉象（弦/滑/细、寸关尺分部）必须由脉诊仪厂商的蓝牙协议接入后才能读数，绝不拿推测值顶替。'
        }
      </ConsoleText>
    </DeviceCard>
  );
}

const styles = StyleSheet.create({ state: { flexDirection: 'row' } });
