/*
 * Lists the tracks it is given, in the order given, as rows that play or pause. Each row turns its
 * record into a player item with `listedTrack`, and the same function supplies the title and
 * subtitle on the row. What a row looks like depends on the shared player: the current track has a
 * coloured border, and its icons change while it plays.
 */
import { StyleSheet, View } from 'react-native';

import { useAudioPlayer } from '@/core/player/AudioPlayerProvider';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { page } from '@/core/screen/page';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useElementTint } from '@/core/theme/elementTints';

import type { HealingTrack } from './healingRecords';
import { formatDate, listedTrack } from './trackTitles';

/** What was made for the user so far. */
export function MyMusic({ tracks }: { tracks: readonly HealingTrack[] }) {
  const { t } = useSettings();
  return (
    <View style={page.section}>
      <Text role="heading" size="heading" weight="700">
        {t('我的音乐')}
      </Text>
      {tracks.map((track) => (
        <TrackRow key={track.id} track={track} />
      ))}
    </View>
  );
}

function TrackRow({ track }: { track: HealingTrack }) {
  const { t, palette } = useSettings();
  // The press always calls the same action; whether it starts this track or toggles it is decided
  // in the player, not here.
  const playOrToggle = useAudioPlayer((player) => player.playOrToggle);
  const isCurrent = useAudioPlayer((player) => player.current?.id === track.id);
  // The player's flag speaks of whichever track is current, so it counts for this row just when
  // the row is that track. The hook has to stay on the left of `&&`: on the right it would be
  // skipped for other rows, and the number of hooks would change between renders.
  const isPlaying = useAudioPlayer((player) => player.isPlaying) && isCurrent;
  const tint = useElementTint()(track.element);
  const { title, subtitle } = listedTrack(t, track);
  // Used twice, as the small line on the row and as the second line of its spoken label.
  const about = `${subtitle} · ${formatDate(track.createdAt)}`;
  return (
    <Touch
      aria-label={[`${t(isPlaying ? '暂停' : '播放')} ${title}`, about].join('\n')}
      onPress={() => void playOrToggle(listedTrack(t, track))}
      style={[
        styles.row,
        { backgroundColor: palette.card, borderColor: isCurrent ? tint.strong : palette.border },
      ]}
    >
      <View style={[styles.tile, { backgroundColor: tint.light }]}>
        <Icon name={isPlaying ? 'volume-high' : 'musical-note'} size={20} color={tint.strong} />
      </View>
      <View style={styles.words}>
        <Text size="body" weight="600" numberOfLines={1}>
          {title}
        </Text>
        <Text size="note" tone="sub">
          {about}
        </Text>
      </View>
      <Icon name={isPlaying ? 'pause' : 'play'} size={18} color={tint.strong} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    paddingEnd: 16,
    borderRadius: 18,
    borderWidth: 1,
  },
  tile: { width: 42, height: 42, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
});
