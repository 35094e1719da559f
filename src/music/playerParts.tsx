import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import { useAudioPlayer } from '@/core/player/AudioPlayerProvider';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { WHITE } from '@/core/theme/tokens';

import { formatMillis } from './trackTitles';

/** How far the track has come. Only this part is drawn with each position. */
export function PlayProgress() {
  const position = useAudioPlayer((player) => player.position);
  const duration = useAudioPlayer((player) => player.duration);
  return (
    <View style={styles.progress}>
      <FillBar percent={duration > 0 ? (position / duration) * 100 : 0} height={4} style={styles.track} />
      <Text size="mark" tone="sub" style={styles.time}>
        {`${formatMillis(position)} / ${formatMillis(duration)}`}
      </Text>
    </View>
  );
}

/** Plays and pauses the current track. */
export function PlayButton({ size }: { size: 44 | 56 }) {
  const { t } = useSettings();
  const current = useAudioPlayer((player) => player.current);
  const isPlaying = useAudioPlayer((player) => player.isPlaying);
  const busy = useAudioPlayer((player) => player.busy);
  const playOrToggle = useAudioPlayer((player) => player.playOrToggle);
  if (!current) return null;
  return (
    <Touch
      aria-label={isPlaying ? t('暂停') : t('播放')}
      aria-busy={busy}
      disabled={busy}
      onPress={() => void playOrToggle(current)}
      style={[styles.button, { width: size, height: size, borderRadius: size / 2 }]}
    >
      <AccentFill />
      {busy ? (
        <ActivityIndicator color={WHITE} />
      ) : (
        <Icon name={isPlaying ? 'pause' : 'play'} size={size * 0.42} color={WHITE} />
      )}
    </Touch>
  );
}

const styles = StyleSheet.create({
  progress: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  track: { flex: 1 },
  time: { fontVariant: ['tabular-nums'] },
  button: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
