import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import type { IconName } from '@/core/screen/Icon';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { deviceNameIn } from '@/core/devices/deviceRecords';

import { SafetyCard, StateBadge } from '../parts/SafetyCard';
import { wallClock, type BoundHardware, type LoginDevice } from '../safetyRequests';

/** Stands where a device would. */
export const DeviceNote = ({ text }: { text: string }) => (
  <Pane>
    <Text size="body" tone="sub" style={styles.centred}>
      {text}
    </Text>
  </Pane>
);

type LoginDeviceCardProps = { device: LoginDevice; isCurrent?: boolean; onSignOut?: () => Promise<void> };

export function LoginDeviceCard({ device, isCurrent, onSignOut }: LoginDeviceCardProps) {
  const { t } = useSettings();
  const { device_name: name, device_type: type, is_trusted, last_login_at: time, location } = device;
  const badge = isCurrent ? (
    <StateBadge tone="safe" icon="checkmark" text={t('当前设备')} />
  ) : (
    !is_trusted && <StateBadge tone="warning" icon="warning-outline" text={t('陌生设备')} />
  );
  const icon: IconName =
    type === 'web' ? 'globe-outline' : isCurrent ? 'phone-portrait' : 'phone-portrait-outline';
  return (
    <SafetyCard icon={icon} title={deviceNameIn(t, name)} badge={badge}>
      <View>
        <Text size="detail" tone="sub">
          {isCurrent
            ? tpl(t, '登录时间：{v}', { v: wallClock(time) })
            : tpl(t, '最后登录：{v}', { v: [wallClock(time), location].filter(Boolean).join(' · ') })}
        </Text>
        {isCurrent && !!location && (
          <Text size="detail" tone="sub">
            {tpl(t, '位置：{v}', { v: location })}
          </Text>
        )}
      </View>
      {onSignOut && <Button kind="danger" label={t('退出登录')} onPress={onSignOut} />}
    </SafetyCard>
  );
}

const ONLINE = ['online', 'connected'];

type HardwareCardProps = { device: BoundHardware; onUnbind: () => Promise<void> };

export function HardwareCard({ device, onUnbind }: HardwareCardProps) {
  const { t } = useSettings();
  const { name, model, category, status = '', battery, created_at: time } = device;
  const facts = [
    tpl(t, '绑定时间：{v}', { v: wallClock(time) }),
    typeof battery === 'number' && tpl(t, '电量：{v}%', { v: battery }),
  ];
  return (
    <SafetyCard
      icon={category === 'ring' ? 'ellipse-outline' : 'watch-outline'}
      // Many a name ends with the model.
      title={deviceNameIn(t, model && !name.includes(model) ? `${name} · ${model}` : name)}
      badge={
        ONLINE.includes(status) ? (
          <StateBadge tone="safe" text={t('已连接')} />
        ) : (
          <StateBadge tone="danger" text={t('未连接')} />
        )
      }
    >
      <Text size="detail" tone="sub">
        {facts.filter(Boolean).join(' ｜ ')}
      </Text>
      <Button kind="danger" label={t('解绑设备')} onPress={onUnbind} />
    </SafetyCard>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
