import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { TextBox } from '@/core/form/TextBox';
import { REACH } from '@/core/theme/responsive';
import { bindDevice, unbindDevice, type StoreDeviceBinding } from '@/store/account/storeDevices';
import { reloadStoreLink } from '@/store/account/storeLink';
import { VirozaApiError } from '@/store/account/storeRequest';
import type { StoreSession } from '@/store/account/storeSession';
import { GhostBtn } from '@/store/kit/buttons';
import { Card } from '@/store/kit/Card';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { SectionTitle } from '@/store/kit/SectionTitle';

import type { StaffOnly } from '../staff/useStaffOnly';
import type { Desk } from './useDesk';

type PulseDevicesProps = {
  session: StoreSession;
  devices: StoreDeviceBinding[];
  desk: Desk;
  staffOnly: StaffOnly;
};

/** The pulse devices that the store has registered by their serial numbers. */
export function PulseDevices({ session, devices, desk, staffOnly }: PulseDevicesProps) {
  const [serial, setSerial] = useState('');
  const pulses = devices.filter(({ deviceType }) => deviceType === 'pulse');

  const enter = () =>
    desk.attempt(async () => {
      const deviceId = serial.trim();
      if (!deviceId) {
        throw new VirozaApiError('BAD_REQUEST', '请填写脉诊仪编号（机身或包装上的序列号）');
      }
      await bindDevice(session.session, { deviceId, deviceType: 'pulse' });
      setSerial('');
      await reloadStoreLink();
    });
  const release = (pulse: StoreDeviceBinding) =>
    desk.attempt(async () => {
      await unbindDevice(session.session, pulse);
      await reloadStoreLink();
      return `已解绑脉诊仪 ${pulse.deviceId}`;
    });
  const askToRelease = (pulse: StoreDeviceBinding) =>
    showAlert('解绑这台脉诊仪？', `解绑后本店不再读取「${pulse.deviceId}」的脉象数据，随时可以重新登记。`, [
      { text: '取消', style: 'cancel' },
      { text: '解绑', style: 'destructive', onPress: () => void release(pulse) },
    ]);

  return (
    <>
      <SectionTitle
        text="脉诊仪（同账号接入业务系统）"
        right={
          <ConsoleText size="note" tone="dim">
            {`共 ${pulses.length} 台`}
          </ConsoleText>
        }
      />
      <Card>
        {pulses.map((pulse) => (
          <View key={pulse.id} style={styles.row}>
            <ConsoleText style={styles.name}>{pulse.deviceId}</ConsoleText>
            <GhostBtn
              tone="mute"
              label="解绑"
              disabled={desk.isBusy}
              onPress={() => staffOnly(() => askToRelease(pulse))}
            />
          </View>
        ))}
        <TextBox
          placeholder="脉诊仪编号"
          autoCapitalize="characters"
          value={serial}
          onChangeText={setSerial}
          right={<GhostBtn label="登记" disabled={desk.isBusy} onPress={enter} />}
        />
        <ConsoleText size="note" tone="dim">
          {
            '登记后，本门店的辨证会话可按绑定关系读取脉象；驱动未接入或未登记时，服务端明确返回「未采集」，报告里如实标注，不用推测值顶替。'
          }
        </ConsoleText>
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 * REACH },
  name: { flex: 1 },
});
