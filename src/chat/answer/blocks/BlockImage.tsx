import { StyleSheet, View } from 'react-native';

import type { ImageBlock } from '@/chat/conversation/chatMessage';
import { openWebAddress } from '@/core/navigation/addresses';
import { buildAssetUrl } from '@/core/requests/assetUrl';

import { useRichPalette } from '../richPalette';

import { LoadingPicture } from './LoadingPicture';
import { PictureCaption } from './PictureCaption';

/** A picture; a press opens it by itself. */
export function BlockImage({ url, caption, source }: ImageBlock) {
  const colors = useRichPalette();
  const uri = buildAssetUrl(url);
  if (!uri) return null;
  return (
    <View style={styles.figure}>
      <View style={[styles.frame, { backgroundColor: colors.faint }]}>
        <LoadingPicture uri={uri} label={caption} onPress={() => openWebAddress(uri)} />
      </View>
      {!!caption && (
        <PictureCaption icon={source === 'web' ? 'camera-outline' : 'image-outline'} text={caption} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  figure: { gap: 6 },
  frame: { height: 210, borderRadius: 14, overflow: 'hidden' },
});
