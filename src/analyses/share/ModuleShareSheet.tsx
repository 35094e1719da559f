import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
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
  /** The code that leads to the report. */
  children: ReactNode;
  onClose: () => void;
  onCopy: () => unknown;
  onChannel: (name: string) => unknown;
};

/** Every way takes the same words with it. */
export function ModuleShareSheet({ open, children, onClose, onCopy, onChannel }: ReportShareSheetProps) {
  const { t } = useSettings();
  return (
    <Sheet open={open} title={t('分享报告')} onClose={onClose}>
      {children}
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
      <Button label={t('复制文案')} onPress={onCopy} />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  channels: { flexDirection: 'row' },
  channel: { flex: 1, alignItems: 'center', gap: 6, paddingVertical: 4 },
  seal: { width: 52, height: 52, borderRadius: 26, alignItems: 'center', justifyContent: 'center' },
});
