import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { openWebAddress } from '@/core/navigation/addresses';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { PageLayer } from '@/core/screen/layers/PageLayer';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { WHITE, BLACK, BRAND } from '@/core/theme/tokens';

import { InlineVideo } from './InlineVideo';
import { PageVideo } from './PageVideo';
import { isDirectVideo, playerPageOf } from './videoAddress';

type VideoProps = { url: string; title: string; onClose: () => void };

/** Plays a video on the whole screen; the browser is the way out when it does not play here. */
export const VideoPlayModal = ({ open, ...video }: VideoProps & { open: boolean }) => (
  <PageLayer open={open} label={video.title} onClose={video.onClose}>
    <VideoPage {...video} />
  </PageLayer>
);

function VideoPage({ url, title, onClose }: VideoProps) {
  const { t } = useSettings();
  const { top } = useSafeAreaInsets();
  const [isBroken, setIsBroken] = useState(false);
  const openBrowser = () => openWebAddress(url);

  return (
    <View style={styles.page}>
      <View style={[styles.bar, { paddingTop: Math.max(top, 12) + 8 }]}>
        <Text size="body" weight="700" numberOfLines={1} style={[styles.title, styles.light]}>
          {title}
        </Text>
        <Touch role="link" onPress={openBrowser} style={[styles.button, styles.browser]}>
          <Icon name="open-outline" size={14} color={WHITE} />
          <Text size="note" style={styles.light}>
            {t('浏览器')}
          </Text>
        </Touch>
        <Touch aria-label={t('关闭')} onPress={onClose} style={[styles.button, styles.close]}>
          <Icon name="close" size={20} color={WHITE} />
        </Touch>
      </View>
      <View style={styles.stage}>
        {isDirectVideo(url) ? (
          <InlineVideo uri={url} />
        ) : isBroken ? (
          <View style={styles.broken}>
            <Icon name="alert-circle-outline" size={32} color={PAINT.silver} />
            <Text size="body" style={styles.pale}>
              {t('该视频无法在应用内直接播放')}
            </Text>
            <Touch role="link" onPress={openBrowser} style={[styles.button, styles.way]}>
              <Text size="body" weight="700" style={styles.light}>
                {t('用浏览器打开')}
              </Text>
            </Touch>
          </View>
        ) : (
          <PageVideo page={playerPageOf(url)} title={title} onFail={() => setIsBroken(true)} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BLACK },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingBottom: 10,
    paddingHorizontal: 14,
    backgroundColor: PAINT.coal,
  },
  title: { flex: 1 },
  light: { color: WHITE },
  pale: { color: PAINT.silver },
  button: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    backgroundColor: PAINT.charcoal,
  },
  browser: { paddingHorizontal: 14, borderRadius: 12 },
  close: { width: 44, borderRadius: 22 },
  stage: { flex: 1, justifyContent: 'center' },
  broken: { alignItems: 'center', gap: 12, padding: 24 },
  way: { paddingHorizontal: 22, borderRadius: 12, backgroundColor: BRAND },
});
