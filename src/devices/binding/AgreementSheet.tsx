import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Sheet, SheetContent, SheetFoot } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';

import { DEVICE_BIND_AGREEMENT, HEALTH_SYNC_AGREEMENT } from './bindAgreements';

type AgreementSheetProps = { open: boolean; isApp: boolean; onClose: () => void };

export function AgreementSheet({ open, isApp, onClose }: AgreementSheetProps) {
  const { t } = useSettings();
  return (
    <Sheet
      hasFoot
      open={open}
      title={isApp ? t('健康数据授权同步协议') : t('智能设备授权绑定协议')}
      onClose={onClose}
    >
      <SheetContent>
        {(isApp ? HEALTH_SYNC_AGREEMENT : DEVICE_BIND_AGREEMENT).map(({ title, body }) => (
          <View key={title} style={styles.section}>
            <Text weight="700">{t(title)}</Text>
            <Text size="body" tone="sub">
              {t(body)}
            </Text>
          </View>
        ))}
      </SheetContent>
      <SheetFoot>
        <Button label={t('我已阅读')} onPress={onClose} />
      </SheetFoot>
    </Sheet>
  );
}

const styles = StyleSheet.create({ section: { gap: 4 } });
