import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

type VideoPlayerProps = {
  uri: string;
  /** By itself it plays without a sound. */
  hasSound?: boolean;
};

/** Plays at once and over again, for as long as it is shown. */
export function VideoPlayer({ uri, hasSound = false }: VideoPlayerProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.loop = true;
    created.muted = !hasSound;
  });
  // A browser plays only what is on the page already.
  useEffect(() => player.play(), [player]);
  return (
    <VideoView player={player} contentFit="cover" fullscreenOptions={{ enable: true }} style={styles.video} />
  );
}

const styles = StyleSheet.create({
  video: { width: '100%', aspectRatio: 16 / 9, marginTop: 10, borderRadius: 14, overflow: 'hidden' },
});
