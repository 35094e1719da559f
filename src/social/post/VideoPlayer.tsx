import { useIsFocused } from 'expo-router';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { mayBeHeard } from './mayBeHeard';

type VideoPlayerProps = {
  uri: string;
  /** By itself it plays without a sound. */
  hasSound?: boolean;
};

/** Plays at once and over again, until another screen covers it. */
export function VideoPlayer({ uri, hasSound = false }: VideoPlayerProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.loop = true;
    created.muted = !hasSound;
  });
  const isFocused = useIsFocused();
  // A browser plays only what is on the page already.
  useEffect(() => {
    if (!isFocused) player.pause();
    else if (!hasSound || mayBeHeard()) player.play();
  }, [player, isFocused, hasSound]);
  return (
    <VideoView player={player} contentFit="cover" fullscreenOptions={{ enable: true }} style={styles.video} />
  );
}

const styles = StyleSheet.create({
  video: { width: '100%', aspectRatio: 16 / 9, marginTop: 10, borderRadius: 14, overflow: 'hidden' },
});
