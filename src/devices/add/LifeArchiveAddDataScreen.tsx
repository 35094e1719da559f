import { StyleSheet, View } from 'react-native';

import { useDevices } from '@/core/devices/deviceRecords';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { matchCatalogByRecord } from '../catalogue/deviceCatalogue';
import { HARDWARE } from './healthSources';

/** From where health data can come into the archive. Everything leads to the devices, where it is added. */
export function LifeArchiveAddDataScreen() {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const { data: devices = [] } = useDevices();
  const bound = new Set(devices.map((device) => matchCatalogByRecord(device)?.key));
  return (
    <Screen>
      <PageHeader title={t('添加健康数据')} />
      <View style={page.column}>
        {HARDWARE.map(({ name, icon, device }) => (
          <Touch
            key={device}
            onPress={router.to('/life-archive-devices')}
            style={[styles.source, { backgroundColor: palette.card, borderColor: palette.border }]}
          >
            <View style={[styles.tile, { backgroundColor: palette.primaryLight }]}>
              <Icon name={icon} size={20} tone="primaryDeep" />
            </View>
            <View style={styles.words}>
              <Text size="body" weight="600">
                {t(name)}
              </Text>
              {bound.has(device) && (
                <Text size="note" tone="safe">
                  {t('已绑定')}
                </Text>
              )}
            </View>
            <Icon name="chevron-forward" size={16} tone="dim" />
          </Touch>
        ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  source: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 72,
    padding: 12,
    borderRadius: 20,
    borderWidth: 1,
  },
  tile: { width: 42, height: 42, borderRadius: 21, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
});
