import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';

import { useDevices } from '@/core/devices/deviceRecords';
import { isRingDevice } from '@/core/devices/ringDevices';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { PageNotice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { tpl } from '@/i18n/tpl';

import { findCatalogDevice, isReadable, type DeviceCatalogEntry } from '../catalogue/deviceCatalogue';
import { DevicePicture } from '../catalogue/DevicePicture';
import { AuthorizePage } from './AuthorizePage';
import { BindNote, BindPage } from './BindPage';
import { CodePage } from './CodePage';
import { ConfirmPage } from './ConfirmPage';
import { createDeviceBinding, type DeviceBindMethod } from './deviceBinding';
import { FoundDevicesSheet } from './FoundDevicesSheet';
import { SearchPage } from './SearchPage';
import { SerialPage } from './SerialPage';
import { SuccessPage } from './SuccessPage';

const METHODS: readonly string[] = ['bluetooth', 'app', 'scan', 'manual'] satisfies DeviceBindMethod[];

/** Pairs a device of the catalogue, or links an app, and registers it with the account. */
export function DeviceBindScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { key = '', method = '' } = useSafeSearchParams<'/device-bind'>();
  const device = findCatalogDevice(key);
  if (!device) {
    return (
      <Screen>
        <PageNotice icon="help-buoy-outline" title={t('设备不存在或已下架')}>
          <Button kind="quiet" label={t('返回')} onPress={() => router.back()} />
        </PageNotice>
      </Screen>
    );
  }
  const usual = device.mode === 'scan' ? 'scan' : 'bluetooth';
  const chosen = METHODS.includes(method) ? (method as DeviceBindMethod) : usual;
  return <Binding key={`${key} ${chosen}`} device={device} method={chosen} />;
}

type BindingProps = { device: DeviceCatalogEntry; method: DeviceBindMethod };

function Binding({ device, method }: BindingProps) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const devices = useDevices();
  const [binding] = useState(() => createDeviceBinding(device, method));
  const { phase, entry, finds, isListOpen, isSearchOver, battery, failure } = useStore(binding.state);
  const [typed, setTyped] = useState('');
  const [isLeaving, setIsLeaving] = useState(false);
  useEffect(() => binding.leave, [binding]);

  const name = t(device.name);
  const isApp = method === 'app';
  const isRead = isReadable(device);
  // Of an account that has not answered yet nobody knows.
  const search = () => void binding.startSearch({ isBound: devices.data?.some(isRingDevice) ?? true });
  const match = () => void binding.match();
  const asksBefore = phase === 'searching' || phase === 'authorize';
  const title = isApp ? tpl(t, '连接{name}', { name }) : tpl(t, '添加{name}', { name });
  const done = isRead ? t('连接成功') : t('登记成功');

  return (
    <Screen>
      <PageHeader
        title={phase === 'success' ? done : title}
        onBack={asksBefore ? () => setIsLeaving(true) : undefined}
      />
      {!isRead && (
        <View style={styles.note}>
          <BindNote>{t('可以登记，数据要等厂家开放')}</BindNote>
        </View>
      )}
      {phase === 'confirm' && (
        <ConfirmPage
          device={device}
          isApp={isApp}
          failure={failure}
          onAgree={isApp ? binding.authorize : search}
          onScan={device.qrBind && !isApp ? () => binding.enterBy('scan') : undefined}
          onType={isRead || isApp ? undefined : () => binding.enterBy('manual')}
        />
      )}
      {phase === 'searching' && (
        <SearchPage
          device={device}
          onShowFinds={finds.length ? () => binding.showFinds(true) : undefined}
          onCancel={() => setIsLeaving(true)}
        />
      )}
      {phase === 'authorize' && (
        <AuthorizePage
          device={device}
          account={typed}
          onType={setTyped}
          failure={failure}
          onSubmit={match}
          onCancel={() => setIsLeaving(true)}
        />
      )}
      {phase === 'idle' && entry === 'scan' && (
        <CodePage
          device={device}
          failure={failure}
          onCode={match}
          onType={method === 'scan' ? () => binding.enterBy('manual') : undefined}
        />
      )}
      {phase === 'idle' && entry === 'manual' && (
        <SerialPage
          device={device}
          typed={typed}
          onType={setTyped}
          failure={failure}
          onSubmit={match}
          onScan={method === 'scan' ? () => binding.enterBy('scan') : undefined}
        />
      )}
      {phase === 'matching' && (
        <BindPage>
          <DevicePicture device={device} width={156} />
          <ActivityIndicator size="large" color={palette.primary} />
          <Text role="heading" size="title" weight="700">
            {isApp ? t('正在绑定你的账号…') : t('正在匹配你的设备…')}
          </Text>
          <Text size="body" tone="sub" style={{ textAlign: 'center' }}>
            {isApp
              ? tpl(t, '{name}\n正在验证授权信息并建立数据同步', { name })
              : tpl(t, '{name}（{model}）\n请保持设备处于可连接状态', { name, model: t(device.model) })}
          </Text>
        </BindPage>
      )}
      {phase === 'success' && <SuccessPage title={done} device={device} isApp={isApp} battery={battery} />}
      <FoundDevicesSheet
        open={isListOpen}
        device={device}
        finds={finds}
        isSearchOver={isSearchOver}
        onPick={binding.pick}
        onSearchAgain={search}
        onClose={() => binding.showFinds(false)}
      />
      <LeaveDialog
        open={isLeaving && asksBefore}
        name={name}
        isAuthorizing={phase === 'authorize'}
        onStay={() => setIsLeaving(false)}
        onLeave={() => router.back()}
      />
    </Screen>
  );
}

type LeaveDialogProps = {
  open: boolean;
  name: string;
  isAuthorizing: boolean;
  onStay: () => void;
  onLeave: () => void;
};

function LeaveDialog({ open, name, isAuthorizing, onStay, onLeave }: LeaveDialogProps) {
  const { t } = useSettings();
  const title = isAuthorizing ? t('取消授权') : t('取消搜索');
  return (
    <Dialog open={open} label={title} onClose={onStay}>
      <Text role="heading" size="heading" weight="700">
        {title}
      </Text>
      <Text tone="sub">
        {isAuthorizing
          ? tpl(t, '确认取消授权并放弃绑定{name}吗？', { name })
          : tpl(t, '确认取消搜索并放弃添加{name}吗？', { name })}
      </Text>
      <Button label={t('确定')} onPress={onLeave} />
      <Button kind="quiet" label={t('取消')} onPress={onStay} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  note: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', paddingHorizontal: 24 },
});
