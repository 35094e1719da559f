/*
 * Lets the reader pick a kind of device, then a device, and sends them on to bind it. The rows
 * come from the catalogue, and the list of the reader's devices decides whether a row leads to
 * binding or to managing. A device that is added by code first opens a sheet with the choice
 * between scanning and typing; the others go straight to the binding page. The scan button opens
 * the same sheet for one fixed catalogue entry.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDevices } from '@/core/devices/deviceRecords';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { breakInEqualShares } from '@/core/screen/text/longWords';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W, useResponsive } from '@/core/theme/responsive';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { DeviceBindMethod } from '../binding/deviceBinding';
import {
  findCatalogDevice,
  matchCatalogByRecord,
  type DeviceCatalogEntry,
} from '../catalogue/deviceCatalogue';
import { DevicePicture } from '../catalogue/DevicePicture';

/**
 * The device strings are catalogue keys. The panel shows the brand of the first device as the
 * heading for the whole section, so devices of different brands do not belong in one entry. A
 * section with an empty list shows a notice instead.
 */
const SECTIONS: readonly { key: string; title: string; devices: readonly string[] }[] = zh([
  { key: 'ring', title: '智能戒指', devices: ['yaoheng-ring'] },
  { key: 'scale', title: '体脂秤', devices: ['volai-scale'] },
  { key: 'healthApp', title: '健康应用', devices: [] },
]);

/** Chooses what to bind, and how. */
export function DeviceAddScreen() {
  const { palette, t, fontScale, isLargeType } = useSettings();
  const router = useSafeRouter();
  const { contentW } = useResponsive();
  const devices = useDevices();
  // Holds one of the objects of SECTIONS itself. The selected tab is found by identity, so storing
  // a copy would leave no tab marked.
  const [section, setSection] = useState(SECTIONS[0]);
  /** What waits for the choice between its code and its number. */
  const [coded, setCoded] = useState<DeviceCatalogEntry | null>(null);

  // Set of catalogue keys, not of record ids: two records of the same model count once. A record
  // with no match adds undefined, which equals no key. Before the data arrives the set is empty,
  // which is why loading has to be told apart from "not bound" below.
  const bound = new Set(devices.data?.map((device) => matchCatalogByRecord(device)?.key));
  /** What is bound already is not offered again: until the devices are known, nothing is. */
  const isBound = (device: DeviceCatalogEntry) => (devices.isLoading ? undefined : bound.has(device.key));
  // Keys that the catalogue does not know are dropped, so the rows can be fewer than the section
  // lists. They keep the section's order, and with none left the notice appears.
  const rows = section.devices.map(findCatalogDevice).filter((row) => row !== null);
  // The one way to the binding page, for rows and sheet alike. It passes the key rather than the
  // entry, along with the method.
  const bind = (device: DeviceCatalogEntry, method: DeviceBindMethod) => {
    // Closes the sheet before leaving; otherwise its state would still be set when the reader
    // comes back to this page.
    setCoded(null);
    router.push('/device-bind', { key: device.key, method });
  };
  // The bound check comes first, so a device that is bound leads to the device list whatever its
  // mode. An unbound one with the mode "scan" opens the sheet and navigates only after the choice
  // there; with another mode that mode itself is the method.
  const open = (device: DeviceCatalogEntry) => {
    if (bound.has(device.key)) router.push('/life-archive-devices');
    else if (device.mode === 'scan') setCoded(device);
    else bind(device, device.mode);
  };

  // A narrow column would cut long words, and large ones: there the kinds stand above the devices.
  const names = SECTIONS.map(({ title }) => t(title));
  // One reason is enough. A content width of 299 puts the tabs above; at 300 they stand beside the
  // devices, provided that the type is not large and the names fit. The names are translated
  // first, because their length depends on the language.
  const isAbove = contentW < 300 || isLargeType || breakInEqualShares(names, fontScale);

  return (
    <Screen>
      <PageHeader title={t('添加设备')} />
      <View style={styles.page}>
        <View
          style={[
            styles.shelf,
            !isAbove && styles.beside,
            { backgroundColor: palette.card, borderColor: palette.border },
          ]}
        >
          <View
            role="tablist"
            style={[isAbove ? styles.kindsAbove : styles.kinds, { backgroundColor: palette.primaryLight }]}
          >
            {SECTIONS.map((one) => (
              <Touch
                key={one.key}
                role="tab"
                aria-selected={one === section}
                onPress={() => setSection(one)}
                style={[
                  styles.kind,
                  isAbove && styles.wide,
                  one === section && { backgroundColor: palette.card },
                ]}
              >
                <Text
                  size="body"
                  weight={one === section ? '700' : '400'}
                  tone={one === section ? 'text' : 'sub'}
                  style={styles.centred}
                >
                  {t(one.title)}
                </Text>
              </Touch>
            ))}
          </View>
          <View style={styles.panel}>
            {rows.length ? (
              <>
                <Text size="detail" weight="600" tone="sub">
                  {t(rows[0].brand)}
                </Text>
                {rows.map((row) => (
                  <DeviceRow key={row.key} device={row} isBound={isBound(row)} onPress={() => open(row)} />
                ))}
              </>
            ) : (
              <Notice icon="apps-outline" title={t('暂无可添加的健康应用')} />
            )}
          </View>
        </View>
        <Button
          icon="scan-outline"
          label={t('扫一扫连接设备')}
          onPress={() => setCoded(findCatalogDevice('volai-scale'))}
        />
      </View>
      <Sheet
        open={coded !== null}
        title={tpl(t, '绑定{name}', { name: t(coded?.name ?? '') })}
        onClose={() => setCoded(null)}
      >
        {coded && (
          <>
            <View style={styles.picture}>
              <DevicePicture device={coded} width={148} />
            </View>
            <Text size="body" tone="sub">
              {t(coded.activation)}
            </Text>
            <Button icon="qr-code-outline" label={t('扫码添加')} onPress={() => bind(coded, 'scan')} />
            <Button kind="quiet" label={t('添加设备（输入信息）')} onPress={() => bind(coded, 'manual')} />
          </>
        )}
      </Sheet>
    </Screen>
  );
}

/**
 * For isBound, undefined means that it is not known yet, which is different from false.
 */
type DeviceRowProps = { device: DeviceCatalogEntry; isBound?: boolean; onPress: () => void };

/**
 * Has three states. While isBound is undefined the row cannot be pressed and shows no link; false
 * invites to add the device in the accent tone, and true offers to manage it in the quiet one. A
 * bound row stays pressable, as it leads to the device list.
 */
function DeviceRow({ device, isBound, onPress }: DeviceRowProps) {
  const { t } = useSettings();
  return (
    <Touch disabled={isBound === undefined} onPress={onPress} style={styles.row}>
      <DevicePicture device={device} width={54} />
      <View style={styles.words}>
        <Text weight="600" numberOfLines={2}>
          {t(device.name)}
        </Text>
        {isBound !== undefined && (
          <View style={styles.go}>
            <Text size="detail" weight="600" tone={isBound ? 'sub' : 'primaryDeep'}>
              {isBound ? t('去管理') : t('去添加')}
            </Text>
            <Icon name="chevron-forward" size={14} tone={isBound ? 'sub' : 'primaryDeep'} />
          </View>
        )}
      </View>
    </Touch>
  );
}

/**
 * The column of kinds has a fixed width of 104 beside the panel; above it, the tabs wrap and grow
 * to fill their line. The shelf hides its overflow so that the tinted tabs are cut to its round
 * corners.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingHorizontal: 16,
    gap: 16,
  },
  shelf: { minHeight: 360, borderRadius: 22, borderWidth: 1, overflow: 'hidden' },
  beside: { flexDirection: 'row' },
  kinds: { width: 104 },
  kindsAbove: { flexDirection: 'row', flexWrap: 'wrap' },
  kind: { minHeight: 60, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8 },
  wide: { flexGrow: 1 },
  centred: { textAlign: 'center' },
  panel: { flex: 1, padding: 16, gap: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 64 },
  words: { flex: 1, gap: 4 },
  go: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  picture: { alignItems: 'center' },
});
