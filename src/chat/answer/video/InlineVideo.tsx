import { useEvent } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Buffering } from './Buffering';

/** Plays a video file at once, for as long as it is shown. */
export function InlineVideo({ uri }: { uri: string }) {
  const player = useVideoPlayer(uri);
  // A browser plays only what is on the page already.
  useEffect(() => player.play(), [player]);
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  const [hasBegun, setHasBegun] = useState(false);
  if (status === 'readyToPlay' && !hasBegun) setHasBegun(true);
  return (
    <View style={styles.stage}>
      <VideoView player={player} contentFit="contain" allowsPictureInPicture style={styles.stage} />
      {!hasBegun && <Buffering text="正在缓冲…" />}
    </View>
  );
}

const styles = StyleSheet.create({ stage: { flex: 1, width: '100%' } });
