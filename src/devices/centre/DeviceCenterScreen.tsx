/*
 * Lists the account's devices, with those in use on top, and offers three ways to the page for
 * adding one: the header icon, the text link and the button of the empty notice. The list comes
 * from useDevices and passes through Loaded, which is handed the notice for the empty case. Each
 * card matches its record against the catalogue for an icon and a brand, and a press on any card
 * leads to the same safety page.
 */
import { StyleSheet, View } from 'react-native';

import { isConnected, useDevices, type DeviceRecord, deviceNameIn } from '@/core/devices/deviceRecords';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { Loaded } from '@/core/screen/Loaded';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { FeedLook } from '@/social/look/FeedLook';

import { matchCatalogByRecord } from '../catalogue/deviceCatalogue';

/** All devices of the account, those in use first. */
export const DeviceCenterScreen = () => (
  <FeedLook>
    <Centre />
  </FeedLook>
);

/**
 * Kept apart from the screen so that its hooks run beneath FeedLook in the tree, not above it.
 */
function Centre() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const devices = useDevices();
  const add = () => router.push('/device-add');
  const none = (
    <Notice
      icon="watch-outline"
      title={t('还没有绑定设备')}
      text={`${t('添加智能戒指或体脂秤，')}\n${t('健康数据将自动汇入生命档案')}`}
    >
      <Button icon="add" label={t('添加设备')} onPress={add} />
    </Notice>
  );
  return (
    <Screen>
      <PageHeader
        title={t('设备管理')}
        right={<IconButton icon="add" label={t('添加设备')} onPress={add} />}
      />
      <View style={styles.page}>
        <View style={styles.head}>
          <Text role="heading" size="heading" weight="700">
            {t('我的设备')}
          </Text>
          <TextLink label={t('添加设备')} onPress={add} />
        </View>
        <Loaded resource={devices} empty={none}>
          {(list) => connectedFirst(list).map((device) => <DeviceCard key={device.id} device={device} />)}
        </Loaded>
        <Text size="note" tone="sub" style={styles.note}>
          {t('设备数据仅用于个人健康档案分析，不会对外共享')}
        </Text>
      </View>
    </Screen>
  );
}

/**
 * The list is copied first because sort works in place and the records are readonly to this
 * screen. True counts as 1 and false as 0, so a connected b against an unconnected a gives 1 and
 * moves b forward. Equal ones keep their order: A off, B on, C off, D on becomes B, D, A, C.
 */
const connectedFirst = (devices: readonly DeviceRecord[]) =>
  [...devices].sort((a, b) => Number(isConnected(b)) - Number(isConnected(a)));

/**
 * The second line of a card takes the first text it finds: what follows ' · ' in the name, then
 * the model, then the catalogue brand. A name such as 'Ring · R1' gives 'Ring' and 'R1'; one
 * without the separator leaves found undefined.
 */
function DeviceCard({ device }: { device: DeviceRecord }) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  // There may be no match, so the icon and the brand below each need a fallback.
  const row = matchCatalogByRecord(device);
  const isOn = isConnected(device);
  // A device that was found by Bluetooth is named by its kind and by the name under which it was found.
  const [name, found] = device.name.split(' · ');
  return (
    // A ring that is lost or replaced is given up there.
    <Touch
      onPress={router.to('/safety-device')}
      style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}
    >
      <View style={[styles.tile, { backgroundColor: palette.primaryLight }]}>
        <Icon name={row?.icon ?? 'hardware-chip-outline'} size={22} tone="primaryDeep" />
      </View>
      <View style={styles.words}>
        <Text weight="600" numberOfLines={2}>
          {deviceNameIn(t, name)}
        </Text>
        <Text size="detail" tone="sub" numberOfLines={1}>
          {found || device.model || t(row?.brand ?? '')}
        </Text>
      </View>
      <View style={[styles.dot, { backgroundColor: isOn ? palette.safe : palette.dim }]} />
      <Text size="detail" tone={isOn ? 'safe' : 'sub'}>
        {isOn ? t('已连接') : t('未连接')}
      </Text>
      <Icon name="chevron-forward" size={16} tone="dim" />
    </Touch>
  );
}

/**
 * The page is capped in width and centred, for wide windows. In a card, words takes all the spare
 * width and so pushes the dot, the state and the chevron to the far edge.
 */
const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', paddingHorizontal: 16, gap: 12 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 10,
    marginHorizontal: 4,
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 76,
    padding: 14,
    borderRadius: 18,
    borderWidth: 1,
  },
  tile: { width: 46, height: 46, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, marginHorizontal: 4 },
  dot: { width: 7, height: 7, borderRadius: 4 },
  note: { marginTop: 12, textAlign: 'center' },
});
