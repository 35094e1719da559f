import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import type { DeviceCatalogEntry } from '../catalogue/deviceCatalogue';
import { DevicePicture } from '../catalogue/DevicePicture';
import { BindPage } from './BindPage';
import { RadarRings } from './RadarRings';

type SearchPageProps = {
  device: DeviceCatalogEntry;
  /** There is a list to come back to. */
  onShowFinds?: () => void;
  onCancel: () => void;
};

export function SearchPage({ device, onShowFinds, onCancel }: SearchPageProps) {
  const { t } = useSettings();
  const foot = (
    <>
      {onShowFinds && <Button label={t('查看扫描到的设备')} onPress={onShowFinds} />}
      <Button kind="quiet" label={t('取消')} onPress={onCancel} />
    </>
  );
  return (
    <BindPage foot={foot}>
      <View style={styles.stage}>
        <RadarRings size={264} />
        <View style={styles.picture}>
          <DevicePicture device={device} width={108} />
        </View>
      </View>
      <Text role="heading" size="title" weight="700">
        {t('正在搜索你的设备')}
      </Text>
      <Text size="body" tone="sub" style={styles.hint}>
        {`${tpl(t, '请确保{name}已进入配对模式', { name: t(device.name) })}\n${t(device.activation)}`}
      </Text>
    </BindPage>
  );
}

const styles = StyleSheet.create({
  stage: { alignItems: 'center', justifyContent: 'center', marginVertical: 18 },
  picture: { position: 'absolute', top: 46 },
  hint: { textAlign: 'center' },
});
