import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { tpl } from '@/i18n/tpl';
import type { RingScanResult } from '@/native/ring/chipletRing';

import type { DeviceCatalogEntry } from '../catalogue/deviceCatalogue';
import { DevicePicture } from '../catalogue/DevicePicture';

type FoundDevicesSheetProps = {
  open: boolean;
  device: DeviceCatalogEntry;
  finds: readonly RingScanResult[];
  isSearchOver: boolean;
  onPick: (found: RingScanResult) => void;
  onSearchAgain: () => void;
  onClose: () => void;
};

export function FoundDevicesSheet(props: FoundDevicesSheetProps) {
  const { open, device, finds, isSearchOver, onPick, onSearchAgain, onClose } = props;
  const { palette, t } = useSettings();
  const title =
    finds.length > 1 ? tpl(t, '扫描到 {n} 台可连接设备', { n: finds.length }) : t('扫描到可连接设备');
  return (
    <Sheet open={open} title={title} onClose={onClose}>
      {finds.map((found) => (
        <View key={found.address} style={[styles.find, { borderColor: palette.border }]}>
          <DevicePicture device={device} width={56} />
          <View style={styles.words}>
            <Text weight="600">{found.name}</Text>
            <Text size="note" tone="sub">
              {tpl(t, '{brand} · {model} · {addr} · 信号 {rssi}dBm', {
                brand: t(device.brand),
                model: t(device.model),
                addr: found.address,
                rssi: found.rssi ?? '--',
              })}
            </Text>
          </View>
          <Button label={t('选择')} onPress={() => onPick(found)} />
        </View>
      ))}
      <Announced isStanding size="detail" tone="sub" style={styles.centred}>
        {isSearchOver ? t('搜索完成，请选择要绑定的设备') : t('正在持续搜索附近的设备…')}
      </Announced>
      <View style={styles.again}>
        <TextLink label={t('不是你的设备？重新搜索')} onPress={onSearchAgain} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  find: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingBottom: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  words: { flex: 1, gap: 2 },
  centred: { textAlign: 'center' },
  again: { paddingVertical: 12 },
});
