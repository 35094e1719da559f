import { ActivityIndicator, Linking, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { sizeInUnits } from '@/i18n/units';

import type { ChatMessage } from '../conversation/chatMessage';

import { fileIconOf } from './fileLook';

export function FileMessageContent({ message }: { message: ChatMessage }) {
  const { palette, t, resolvedLanguage } = useSettings();
  const { fileName, fileSize, fileUrl, uploading } = message;
  const look = fileIconOf(message);

  const open = async () => {
    if (!fileUrl) return showAlert(t('提示'), t('文件链接已失效'));
    try {
      if (!/^https?:/i.test(fileUrl)) throw new Error('Not a web address.');
      await Linking.openURL(fileUrl);
    } catch {
      showAlert(t('提示'), t('无法打开该文件'));
    }
  };

  return (
    <Touch
      aria-busy={uploading}
      disabled={uploading}
      onPress={open}
      style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}
    >
      <View style={[styles.tile, { backgroundColor: look.bg }]}>
        <Icon name={look.name} size={22} color={look.color} />
      </View>
      <View style={styles.words}>
        <Text size="body" weight="600" numberOfLines={2}>
          {fileName || t('未命名文件')}
        </Text>
        <Text size="note" tone="sub">
          {uploading ? `${t('上传中')}…` : `${sizeInUnits(fileSize, resolvedLanguage)} · ${t('点击打开')}`}
        </Text>
      </View>
      {uploading ? (
        <ActivityIndicator size="small" color={palette.primary} />
      ) : (
        <Icon name="chevron-forward" size={15} tone="dim" />
      )}
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 268,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 18,
    borderWidth: StyleSheet.hairlineWidth,
  },
  tile: { width: 44, height: 44, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: 2 },
});
