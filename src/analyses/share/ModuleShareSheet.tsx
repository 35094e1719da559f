import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { zh } from '@/i18n/zh';

const CHANNELS: readonly { name: string; icon: IconName; color: string }[] = [
  { name: zh('微信'), icon: 'chatbubble', color: PAINT.clover },
  { name: zh('朋友圈'), icon: 'people', color: PAINT.clover },
  { name: 'QQ', icon: 'chatbubbles', color: PAINT.cyan },
  { name: zh('微博'), icon: 'globe', color: PAINT.crimson },
];

type ReportShareSheetProps = {
  open: boolean;
  onClose: () => void;
  onCopy: () => unknown;
  onChannel: (name: string) => unknown;
};

/** Every way takes the same words with it. */
export function ModuleShareSheet({ open, onClose, onCopy, onChannel }: ReportShareSheetProps) {
  const { palette, t } = useSettings();
  return (
    <Sheet open={open} title={t('分享报告')} onClose={onClose}>
      <View style={styles.code}>
        <View style={[styles.square, { backgroundColor: palette.primaryLight }]}>
          <Icon name="qr-code-outline" size={92} tone="primaryDeep" />
        </View>
        <Text size="note" tone="sub">
          {t('扫描二维码查看完整报告')}
        </Text>
      </View>
      <Text role="heading" size="body" weight="700">
        {t('分享到')}
      </Text>
      <View style={styles.channels}>
        {CHANNELS.map(({ name, icon, color }) => (
          <Touch key={name} onPress={() => onChannel(name)} style={styles.channel}>
            <View style={[styles.seal, { backgroundColor: hexToRgba(color, 0.12) }]}>
              <Icon name={icon} size={24} color={color} />
            </View>
            <Text size="note">{t(name)}</Text>
          </Touch>
        ))}
      </View>
      <ButtonRow>
        <Button
          kind="quiet"
          label={t('保存二维码')}
          onPress={() => showAlert(t('提示'), t('二维码保存功能开发中'))}
        />
        <Button label={t('复制文案')} onPress={onCopy} />
      </ButtonRow>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  code: { alignItems: 'center', gap: 8 },
  square: { padding: 18, borderRadius: 22 },
  channels: { flexDirection: 'row' },
  channel: { flex: 1, alignItems: 'center', gap: 6, paddingVertical: 4 },
  seal: { width: 52, height: 52, borderRadius: 26, alignItems: 'center', justifyContent: 'center' },
});
