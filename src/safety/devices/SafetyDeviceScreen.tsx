import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { markStale } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { Icon } from '@/core/screen/Icon';
import { Loaded } from '@/core/screen/Loaded';
import { FirstRows } from '@/core/screen/frame/Further';
import { page } from '@/core/screen/page';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { askFirst } from '../parts/askFirst';
import { SafetyPage } from '../parts/SafetyPage';
import {
  actOnSafety,
  BOUND_HARDWARE,
  currentDeviceOf,
  LOGIN_DEVICES,
  SAFETY,
  type BoundHardware,
  type LoginDevice,
} from '../safetyRequests';
import { DeviceNote, HardwareCard, LoginDeviceCard } from './DeviceCards';
import { unbindHardware } from './unbindHardware';

export function SafetyDeviceScreen() {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const devices = useResource(LOGIN_DEVICES);
  const hardware = useResource(BOUND_HARDWARE);

  const signOut = ({ id, device_name: name }: LoginDevice) =>
    askFirst({
      title: t('退出登录'),
      text: tpl(t, '确定让「{name}」退出登录吗？', { name }),
      agree: t('退出登录'),
      failure: zh('操作失败'),
      async run() {
        await actOnSafety(`devices/${encodeURIComponent(id)}`, { method: 'DELETE' });
        await markStale(SAFETY);
        showAlert(t('已完成'), t('该设备已退出登录'));
      },
    });
  const unbind = (device: BoundHardware) =>
    askFirst({
      title: t('解绑设备'),
      text: tpl(t, '解绑后「{name}」将停止数据同步，确定解绑吗？', { name: device.name }),
      agree: t('解绑'),
      failure: zh('解绑失败'),
      async run() {
        await unbindHardware(device);
        showAlert(t('已解绑'), t('设备已解除绑定，数据停止同步'));
      },
    });

  return (
    <SafetyPage title={zh('设备管理')}>
      <Loaded resource={devices} isEmpty={() => false}>
        {(list) => {
          const current = currentDeviceOf(list);
          const others = list.filter(({ id }) => id !== current?.id);
          return (
            <>
              <View style={page.section}>
                <Heading text={t('当前设备（本机）')} />
                {current ? (
                  <LoginDeviceCard device={current} isCurrent />
                ) : (
                  <DeviceNote text={t('暂无设备记录，登录后自动登记')} />
                )}
              </View>
              <View style={page.section}>
                <Heading text={tpl(t, '其他登录设备（{n}台）', { n: others.length })} />
                {others.length === 0 && <DeviceNote text={t('暂无其他登录设备')} />}
                <FirstRows count={8}>
                  {others.map((device) => (
                    <LoginDeviceCard key={device.id} device={device} onSignOut={() => signOut(device)} />
                  ))}
                </FirstRows>
              </View>
            </>
          );
        }}
      </Loaded>
      <View style={styles.divider}>
        <View style={[styles.line, { backgroundColor: palette.border }]} />
        <Text size="detail" weight="600" tone="sub">
          {t('澄岚生态硬件')}
        </Text>
        <View style={[styles.line, { backgroundColor: palette.border }]} />
      </View>
      <Loaded resource={hardware} empty={<DeviceNote text={t('暂未绑定硬件设备')} />}>
        {(list) => (
          <View style={page.section}>
            {list.map((device) => (
              <HardwareCard key={device.id} device={device} onUnbind={() => unbind(device)} />
            ))}
          </View>
        )}
      </Loaded>
      <Touch onPress={router.to('/device-add')} style={[styles.add, { borderColor: palette.primary }]}>
        <Icon name="add" size={20} tone="primaryDeep" />
        <Text weight="600" tone="primaryDeep">
          {t('添加设备')}
        </Text>
      </Touch>
      <Text size="note" tone="sub" style={styles.centred}>
        {t('当检测到陌生设备登录时，将自动推送预警通知并在列表中标记')}
      </Text>
    </SafetyPage>
  );
}

const Heading = ({ text }: { text: string }) => (
  <Text role="heading" weight="700">
    {text}
  </Text>
);

const styles = StyleSheet.create({
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 4 },
  line: { flex: 1, height: 1 },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 52,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderRadius: 18,
  },
  centred: { textAlign: 'center' },
});
