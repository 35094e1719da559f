import type { ImageProps } from 'expo-image';

const WIDTH = 320;

/** The first picture of a video, to stand for it. */
export async function videoStillOf(uri: string): Promise<ImageProps['source']> {
  const video = document.createElement('video');
  video.muted = true;
  await new Promise((resolve, reject) => {
    video.onseeked = resolve;
    video.onerror = reject;
    // The very first frame is often black.
    video.onloadeddata = () => (video.currentTime = Math.min(0.1, video.duration / 2));
    video.src = uri;
  });
  const canvas = document.createElement('canvas');
  canvas.width = WIDTH;
  canvas.height = Math.round((WIDTH * video.videoHeight) / video.videoWidth);
  canvas.getContext('2d')!.drawImage(video, 0, 0, canvas.width, canvas.height);
  return { uri: canvas.toDataURL('image/jpeg') };
}
