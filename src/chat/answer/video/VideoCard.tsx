import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { VideoBlock } from '@/chat/conversation/chatMessage';
import { isWebAddress, openOutside } from '@/core/navigation/addresses';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { WHITE } from '@/core/theme/tokens';

import { useRichPalette } from '../richPalette';

import { VideoPlayModal } from './VideoPlayModal';

/** A video that plays over the conversation, or in the app that its address belongs to. */
export function VideoCard({ url, title, platform }: VideoBlock) {
  const { t } = useSettings();
  const colors = useRichPalette();
  const [isOpen, setIsOpen] = useState(false);
  if (!url) return null;
  const name = title || t('教学视频');
  const playsHere = isWebAddress(url);
  return (
    <>
      <Touch
        onPress={() => (playsHere ? setIsOpen(true) : openOutside(url))}
        style={[styles.card, { backgroundColor: colors.card, borderColor: colors.border }]}
      >
        <View style={styles.tile}>
          <Icon name="play" size={16} color={WHITE} />
        </View>
        <View style={styles.words}>
          <Text size="body" weight="600" numberOfLines={2} color={colors.text}>
            {name}
          </Text>
          <View style={styles.about}>
            {!!platform && (
              <View style={styles.badge}>
                <Text size="mark" weight="600" style={styles.platform}>
                  {platform}
                </Text>
              </View>
            )}
            <Text size="mark" color={colors.secondary} style={styles.words}>
              {t(playsHere ? '点击在应用内直接播放' : '点击打开链接')}
            </Text>
          </View>
        </View>
        <Icon name={playsHere ? 'play-outline' : 'chevron-forward'} size={14} color={colors.secondary} />
      </Touch>
      <VideoPlayModal open={isOpen} url={url} title={name} onClose={() => setIsOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    paddingVertical: 11,
    borderRadius: 14,
    borderWidth: 1,
  },
  tile: {
    width: 44,
    height: 34,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PAINT.salmon,
  },
  words: { flex: 1 },
  about: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 3 },
  badge: { paddingHorizontal: 6, borderRadius: 5, backgroundColor: PAINT.powder },
  platform: { color: PAINT.rose },
});
