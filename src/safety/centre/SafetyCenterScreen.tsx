import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { labelled } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { deviceNameIn } from '@/core/devices/deviceRecords';

import { SafetyPage } from '../parts/SafetyPage';
import { BOUND_HARDWARE, currentDeviceOf, LOGIN_DEVICES, SAFETY_OVERVIEW } from '../safetyRequests';
import { OverviewCard } from './OverviewCard';
import { SAFETY_MENU } from './safetyMenu';
import { useIsConnected } from './useIsConnected';

export function SafetyCenterScreen() {
  const { t } = useSettings();
  const { data: overview } = useResource(SAFETY_OVERVIEW);
  const { data: devices } = useResource(LOGIN_DEVICES);
  const { data: hardware = [] } = useResource(BOUND_HARDWARE);
  const shown = hardware.find(({ status }) => status === 'connected') ?? hardware.at(0);
  const isConnected = useIsConnected(shown);

  /** What is known by now of the things that the menu names. */
  const facts: Record<string, string | false | undefined> = {
    当前设备: devices && labelled(t, '', deviceNameIn(t, currentDeviceOf(devices)?.device_name ?? '本机')),
    登录设备列表: overview && tpl(t, '（{n}台）', { n: overview.loginDeviceCount }),
    绑定硬件设备:
      shown &&
      tpl(t, '（{v}）', { v: `${deviceNameIn(t, shown.name)} · ${isConnected ? t('已连接') : t('未连接')}` }),
  };

  return (
    <SafetyPage icon="lock-closed" title={zh('安全中心')}>
      <OverviewCard />
      {SAFETY_MENU.map((group) => (
        <MenuCard key={group.id} group={group} facts={facts} />
      ))}
      <Text size="note" tone="sub" style={styles.foot}>
        {t('澄岚 · 安全中心 — 守护您的健康数据与账号安全')}
      </Text>
    </SafetyPage>
  );
}

type MenuCardProps = {
  group: (typeof SAFETY_MENU)[number];
  facts: Record<string, string | false | undefined>;
};

function MenuCard({ group: { icon, title, route, items }, facts }: MenuCardProps) {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  return (
    <Touch
      onPress={router.to(route)}
      style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}
    >
      <View style={styles.head}>
        <View style={[styles.tile, { backgroundColor: palette.primaryLight }]}>
          <Icon name={icon} size={19} tone="primary" />
        </View>
        <Text size="heading" weight="700" style={styles.words}>
          {t(title)}
        </Text>
        <Icon name="chevron-forward" size={18} tone="dim" />
      </View>
      {items.map((item) => (
        <View key={item} style={styles.item}>
          <View style={[styles.dot, { backgroundColor: palette.primary }]} />
          <Text size="body" tone="sub" style={styles.words}>
            {t(item)}
            {facts[item]}
          </Text>
        </View>
      ))}
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 16, borderWidth: 1, borderRadius: 20 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 2 },
  tile: { width: 36, height: 36, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingStart: 16 },
  dot: { width: 5, height: 5, borderRadius: 3, opacity: 0.35 },
  foot: { textAlign: 'center', paddingTop: 6 },
});
