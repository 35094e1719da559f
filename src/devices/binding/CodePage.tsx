import { useCameraPermissions } from 'expo-camera';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { CodeCamera } from '@/core/images/CodeCamera';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { PAINT } from '@/core/theme/paints';
import { GOLD_LINE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import type { DeviceCatalogEntry } from '../catalogue/deviceCatalogue';
import { BindFailure, BindNote, BindPage } from './BindPage';
import { validateQrPayload } from './pairingCode';

type CodePageProps = {
  device: DeviceCatalogEntry;
  failure: string | null;
  /** A pairing code of this device was read. */
  onCode: () => void;
  /** Without it there is no other way than the code. */
  onType?: () => void;
};

const CORNERS = [
  { top: 14, left: 14, borderTopWidth: 3, borderLeftWidth: 3, borderTopLeftRadius: 14 },
  { top: 14, right: 14, borderTopWidth: 3, borderRightWidth: 3, borderTopRightRadius: 14 },
  { bottom: 14, left: 14, borderBottomWidth: 3, borderLeftWidth: 3, borderBottomLeftRadius: 14 },
  { bottom: 14, right: 14, borderBottomWidth: 3, borderRightWidth: 3, borderBottomRightRadius: 14 },
];

/** Reads the code that a device or its manual shows. */
export function CodePage({ device, failure, onCode, onType }: CodePageProps) {
  const { t } = useSettings();
  const [permission, ask] = useCameraPermissions();
  const [isOtherCode, setIsOtherCode] = useState(false);
  const { name } = device;
  const allow = async () => {
    const { granted } = await ask();
    if (!granted) tellToAllow(t('需要相机权限才能扫描'), t('请在系统设置中允许澄岚使用相机'));
  };

  if (!permission?.granted) {
    const foot = (
      <>
        <Button icon="camera-outline" label={t('开启相机权限')} onPress={allow} />
        {onType && <TextLink label={t('使用输入信息添加')} onPress={onType} />}
      </>
    );
    return (
      <BindPage foot={foot}>
        <Icon name="camera-outline" size={56} tone="dim" />
        <Text weight="600">{t('需要相机权限才能扫描')}</Text>
        <Text size="body" tone="sub">
          {t('设备上的配对二维码')}
        </Text>
        <BindFailure text={failure} />
      </BindPage>
    );
  }

  const handleScanned = ({ data }: { data: string }) => {
    if (!data) return;
    if (validateQrPayload(data, device.key)) onCode();
    else setIsOtherCode(true);
  };
  return (
    <BindPage foot={onType && <TextLink label={t('扫码不便？使用输入信息添加')} onPress={onType} />}>
      <View style={styles.frame}>
        <CodeCamera types={['qr']} onCode={handleScanned} style={StyleSheet.absoluteFill} />
        {CORNERS.map((corner, index) => (
          <View key={index} style={[styles.corner, corner]} />
        ))}
      </View>
      <Text size="body" tone="sub" style={styles.centred}>
        {tpl(t, '将{name}屏幕上的配对二维码放入框内', { name })}
      </Text>
      {isOtherCode && (
        <BindFailure
          text={tpl(t, '二维码无效：这不是{name}的配对码，请扫描设备说明书或机身背面的二维码', { name })}
        />
      )}
      <BindFailure text={failure} />
      <BindNote>{t(device.activation)}</BindNote>
    </BindPage>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    maxWidth: 320,
    aspectRatio: 1,
    borderRadius: 24,
    overflow: 'hidden',
    backgroundColor: PAINT.midnight,
  },
  corner: { position: 'absolute', width: 34, height: 34, borderColor: GOLD_LINE },
  centred: { textAlign: 'center' },
});
