import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Dialog } from '@/core/screen/Dialog';
import { Icon } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { Text } from '@/core/screen/Text';
import { digitalAvatarDisplayName } from '@/persona/avatarNames';
import { picturesOf, type DigitalAvatar } from '@/persona/avatars';
import { useProfile } from '@/core/profiles/profileApi';
import { PictureView } from '@/core/screen/PictureView';

type AvatarDialogProps = { avatar?: DigitalAvatar; onClose: () => void };

/** The height of a figure's card; a low screen shows it smaller, but whole. */
const CARD_HEIGHT = 375;

export function AvatarDialog({ avatar, onClose }: AvatarDialogProps) {
  const { palette, t } = useSettings();
  const { gender } = useProfile().data ?? {};
  const { height: windowHeight } = useWindowDimensions();
  const height = Math.min(CARD_HEIGHT, windowHeight * 0.44);
  const soon = t('查看真实 3D（资源上传后开放）');
  const name = avatar ? digitalAvatarDisplayName(t, avatar) : '';
  return (
    <Dialog open={!!avatar} label={name} onClose={onClose}>
      <View style={styles.content}>
        <View style={styles.close}>
          <IconButton icon="close" label={t('关闭')} onPress={onClose} />
        </View>
        <Text role="heading" size="heading" weight="700" style={styles.title}>
          {name}
        </Text>
        <Text size="detail" tone="sub">
          {t('当前气质形象')}
        </Text>
        <PictureView
          source={avatar && picturesOf(avatar, gender).card}
          contentFit="contain"
          style={[styles.card, { height, width: (height * 2) / 3 }]}
        />
        <View
          accessible
          role="button"
          aria-disabled
          aria-label={soon}
          style={[styles.space, { borderColor: palette.border }]}
        >
          <Icon name="cube-outline" size={17} tone="sub" />
          <Text size="detail" weight="600" tone="sub" style={styles.shrink}>
            {soon}
          </Text>
        </View>
        <Text size="note" tone="sub" style={styles.centred}>
          {t('建档测先天、AI 辨证或五行配对，匹配到该气质即可解锁')}
        </Text>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 8 },
  close: { position: 'absolute', top: -6, end: 0, zIndex: 1 },
  title: { textAlign: 'center', marginHorizontal: 40 },
  card: { marginVertical: 6, borderRadius: 18 },
  space: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 18,
    borderRadius: 22,
    borderWidth: 1,
  },
  shrink: { flexShrink: 1 },
  centred: { textAlign: 'center' },
});
