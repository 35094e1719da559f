import { ScrollView, StyleSheet } from 'react-native';

import { REACH } from '@/core/theme/responsive';
import { Card } from '@/store/kit/Card';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { SectionTitle } from '@/store/kit/SectionTitle';
import { ConsoleSheet } from '@/store/kit/ConsoleSheet';

import { PulseCard } from './PulseCard';
import { RingCard } from './RingCard';
import type { StoreDevices } from './useStoreDevices';

type DeviceSheetProps = {
  visible: boolean;
  onClose: () => void;
  devices: StoreDevices;
};

/** Where staff link the devices that read the customer. */
export const DeviceSheet = ({ visible, onClose, devices }: DeviceSheetProps) => (
  <ConsoleSheet
    visible={visible}
    title="设备与采集"
    subtitle={devices.ring.linked ? '戒指已连接，取数为实测值' : '戒指通过蓝牙直连镜面'}
    onClose={onClose}
  >
    <ScrollView contentContainerStyle={styles.content}>
      <RingCard
        ring={devices.ring}
        onConnect={devices.connectRing}
        onDisconnect={devices.disconnectRing}
        onMeasure={devices.measureVitals}
      />
      <PulseCard
        pulse={devices.pulse.probe}
        isProbing={devices.pulse.isProbing}
        onProbe={devices.probePulse}
      />
      <SectionTitle text="这些数字去哪了" />
      <Card>
        <ConsoleText size="detail" tone="sub">
          {
            '取到的体征只用于本次报告，写进「心电检查」与「脉象」两节的实测项；没取到的项不写进报告。报告一旦生成就定下当次读数，不会因为后面再测而变化，要更新请重新辨证。'
          }
        </ConsoleText>
      </Card>
    </ScrollView>
  </ConsoleSheet>
);

const styles = StyleSheet.create({
  content: { gap: 14 * REACH, paddingHorizontal: 22 * REACH, paddingBottom: 30 * REACH },
});
