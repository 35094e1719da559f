import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';

import type { DeviceCatalogEntry } from '../catalogue/deviceCatalogue';
import { DevicePicture } from '../catalogue/DevicePicture';
import { AgreementSheet } from './AgreementSheet';
import { BindFailure, BindNote, BindPage } from './BindPage';

type ConfirmPageProps = {
  device: DeviceCatalogEntry;
  isApp: boolean;
  failure: string | null;
  onAgree: () => void;
  /** For a device that a code can bind as well. */
  onScan?: () => void;
  /** For a device that needs no search, since it is only registered. */
  onType?: () => void;
};

/** What is about to be bound, and under which terms. */
export function ConfirmPage({ device, isApp, failure, onAgree, onScan, onType }: ConfirmPageProps) {
  const { t } = useSettings();
  const [isReading, setIsReading] = useState(false);
  const foot = (
    <>
      <View style={styles.terms}>
        <Text size="note" tone="sub">
          {t('继续即表示你已阅读并同意')}
        </Text>
        <TextLink
          size="note"
          label={isApp ? t('《健康数据授权同步协议》') : t('《智能设备授权绑定协议》')}
          onPress={() => setIsReading(true)}
        />
      </View>
      <Button label={isApp ? t('同意协议并前往授权') : t('同意协议并开始搜索')} onPress={onAgree} />
      {onScan && (
        <Button
          kind="quiet"
          icon="qr-code-outline"
          label={t('扫码绑定（扫描秤面/说明书二维码）')}
          onPress={onScan}
        />
      )}
      {onType && <Button kind="quiet" label={t('添加设备（输入信息）')} onPress={onType} />}
    </>
  );
  return (
    <BindPage foot={foot}>
      <DevicePicture device={device} width={176} />
      <Text role="heading" size="title" weight="700" style={styles.centred}>
        {t(device.name)}
      </Text>
      <Text size="body" tone="sub" style={styles.centred}>
        {`${t(device.brand)} · ${t(isApp ? '第三方健康应用' : device.model)}`}
      </Text>
      <BindNote>{t(device.activation)}</BindNote>
      {device.key === 'yaoheng-ring' && (
        <Text size="note" tone="sub" style={styles.centred}>
          {t('自动扫描附近的健康戒指蓝牙广播，直接连接，无需选择品牌')}
        </Text>
      )}
      <BindFailure text={failure} />
      <AgreementSheet open={isReading} isApp={isApp} onClose={() => setIsReading(false)} />
    </BindPage>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  terms: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 4,
  },
});
