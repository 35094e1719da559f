import type { ImageProps } from 'expo-image';
import { createVideoPlayer } from 'expo-video';

/** The first picture of a video, to stand for it. */
export async function videoStillOf(uri: string): Promise<ImageProps['source']> {
  const player = createVideoPlayer(uri);
  try {
    const [still] = await player.generateThumbnailsAsync(0, { maxWidth: 320 });
    return still;
  } finally {
    player.release();
  }
}
