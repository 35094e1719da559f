import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Field } from '@/core/form/Field';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';

import type { DeviceCatalogEntry } from '../catalogue/deviceCatalogue';
import { DevicePicture } from '../catalogue/DevicePicture';
import { BindFailure, BindPage } from './BindPage';

type SerialPageProps = {
  device: DeviceCatalogEntry;
  typed: string;
  onType: (text: string) => void;
  failure: string | null;
  onSubmit: () => void;
  onScan?: () => void;
};

/** Takes the number that stands on the device. */
export function SerialPage({ device, typed, onType, failure, onSubmit, onScan }: SerialPageProps) {
  const { t } = useSettings();
  const [isTooShort, setIsTooShort] = useState(false);
  const handleManualSubmit = () => {
    const isEnough = typed.trim().length >= 4;
    setIsTooShort(!isEnough);
    if (isEnough) onSubmit();
  };
  const foot = (
    <>
      <Button label={t('确认添加')} onPress={handleManualSubmit} />
      {onScan && <TextLink label={t('返回扫码添加')} onPress={onScan} />}
    </>
  );
  return (
    <BindPage foot={foot}>
      <DevicePicture device={device} width={132} />
      <Text role="heading" size="title" weight="700">
        {t(device.name)}
      </Text>
      <Text size="body" tone="sub" style={styles.centred}>{`${t(device.brand)} · ${t(device.model)}`}</Text>
      <View style={styles.field}>
        <Field
          label={t('设备序列号（SN）*')}
          placeholder={t('见设备背面或说明书，如 SN-W2-8A31')}
          autoCapitalize="characters"
          maxLength={30}
          value={typed}
          onChangeText={onType}
          onSubmitEditing={handleManualSubmit}
          error={isTooShort ? t('请输入至少 4 位设备序列号（见设备背面或说明书）') : undefined}
        />
      </View>
      <BindFailure text={failure} />
    </BindPage>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' }, field: { alignSelf: 'stretch' } });
