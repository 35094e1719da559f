import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { PictureView } from '@/core/screen/PictureView';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE, BRAND } from '@/core/theme/tokens';

import { useChatView } from '../chatView';
import type { ChatMessage } from '../conversation/chatMessage';

/** A photo of a person is veiled until it is opened. */
export function PhotoBody({ message }: { message: ChatMessage }) {
  const { t } = useSettings();
  const view = useChatView();
  const { imageUrl, isHuman } = message;
  return (
    <Touch
      aria-label={t('查看图片')}
      disabled={!imageUrl}
      onPress={() => imageUrl && view.open({ kind: 'photo', uri: imageUrl })}
      style={styles.frame}
    >
      <PictureView
        source={{ uri: imageUrl }}
        contentFit="cover"
        transition={150}
        blurRadius={isHuman ? 26 : 0}
        style={styles.picture}
      />
      {isHuman && (
        <View style={[styles.picture, styles.veil]}>
          <View style={styles.badge}>
            <Icon name="shield-checkmark" size={12} color={BRAND} />
            <Text size="mark" style={styles.badgeText}>
              {t('隐私保护')}
            </Text>
          </View>
          <Icon name="eye-off-outline" size={24} color={WHITE} />
          <Text size="note" style={styles.light}>
            {t('点击查看')}
          </Text>
        </View>
      )}
    </Touch>
  );
}

const styles = StyleSheet.create({
  frame: { width: 208, height: 208, overflow: 'hidden', backgroundColor: hexToRgba(BRAND, 0.1) },
  picture: StyleSheet.absoluteFill,
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    backgroundColor: hexToRgba(PAINT.dusk, 0.3),
  },
  badge: {
    position: 'absolute',
    top: 10,
    start: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 11,
    backgroundColor: hexToRgba(WHITE, 0.92),
  },
  badgeText: { color: PAINT.indigo },
  light: { color: WHITE },
});
