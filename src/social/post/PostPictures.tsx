import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageViewerModal } from '@/core/images/ImageViewerModal';
import { isWebAddress } from '@/core/navigation/addresses';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { PictureView } from '@/core/screen/PictureView';
import { Touch } from '@/core/screen/Touch';
import { hexToRgba } from '@/core/theme/skins';
import { BLACK } from '@/core/theme/tokens';

/** The pictures of a post as squares; a tap shows one whole. */
export function PostPictures({ images }: { images: readonly string[] }) {
  const { t } = useSettings();
  const [shown, setShown] = useState<string>();
  // They are other people's texts: nothing but the web is asked for them.
  const pictures = images.filter(isWebAddress);
  if (pictures.length === 0) return null;
  return (
    <View style={styles.grid}>
      {pictures.map((uri, place) => (
        <Touch
          key={`${place} ${uri}`}
          aria-label={t('查看图片')}
          onPress={() => setShown(uri)}
          style={[styles.tile, pictures.length === 1 && styles.only]}
        >
          <PictureView source={{ uri }} contentFit="cover" transition={150} style={styles.fill} />
        </Touch>
      ))}
      <ImageViewerModal visible={!!shown} uri={shown} onClose={() => setShown(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: '2%', rowGap: 6, marginTop: 10 },
  tile: {
    width: '32%',
    aspectRatio: 1,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: hexToRgba(BLACK, 0.04),
  },
  only: { width: '66%' },
});
