import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { fillOf } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import { TEXT_SIZES, useChatView, useChatViewState } from '../chatView';

const NAMES = zh({ 13: '小', 15: '标准', 17: '大', 19: '特大' } as const);

/** How large the messages are written, for as long as the screen is open. */
export function TextSettings({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { palette, t } = useSettings();
  const view = useChatView();
  const chosen = useChatViewState(({ textSize }) => textSize);
  return (
    <Dialog open={open} label={t('对话设置')} onClose={onClose}>
      <Text role="heading" size="heading" weight="700" style={styles.title}>
        {t('对话设置')}
      </Text>
      <View style={styles.group}>
        <Text size="detail" tone="sub">
          {t('字体大小')}
        </Text>
        <View role="radiogroup" aria-label={t('字体大小')} style={styles.sizes}>
          {TEXT_SIZES.map((size) => (
            <Touch
              key={size}
              role="radio"
              aria-checked={size === chosen}
              onPress={() => view.setState({ textSize: size })}
              style={[
                styles.size,
                { backgroundColor: size === chosen ? fillOf(palette.primary) : palette.primaryLight },
              ]}
            >
              <Text
                size="body"
                weight={size === chosen ? '700' : '400'}
                tone="sub"
                style={size === chosen && styles.light}
              >
                {t(NAMES[size])}
              </Text>
            </Touch>
          ))}
        </View>
      </View>
      <View style={styles.group}>
        <Text size="detail" tone="sub">
          {t('预览')}
        </Text>
        <View style={[styles.preview, { backgroundColor: palette.primaryLight }]}>
          <Text size={chosen}>{t('澄岚数字生命管家为您服务')}</Text>
        </View>
      </View>
      <Button label={t('完成')} onPress={onClose} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  group: { gap: 8 },
  sizes: { flexDirection: 'row', gap: 8 },
  size: { flex: 1, minHeight: 44, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  light: { color: WHITE },
  preview: {
    minHeight: 60,
    justifyContent: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 18,
  },
});
