/*
 * Floats a small player over the foot of the page for as long as there is a current track. The
 * outer component follows just the track's id and uses it as the key of the inner one, which holds
 * whether the dock was put away. A new id therefore builds a new inner component, and that is what
 * brings the dock back.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAudioPlayer } from '@/core/player/AudioPlayerProvider';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { IconButton } from '@/core/screen/IconButton';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { BRAND } from '@/core/theme/tokens';

import { PlayButton, PlayProgress } from './playerParts';

/** Keeps the track within reach while the page scrolls. Put away, it comes back with the next track. */
export function PlayerDock() {
  const id = useAudioPlayer((player) => player.current?.id);
  // The test is for `undefined`, so an id of 0 would still get its dock. Put away during track 7,
  // the dock stays away while 7 is current; track 8 changes the key and `isPutAway` starts again
  // at false.
  return id === undefined ? null : <Dock key={id} />;
}

function Dock() {
  const { t, palette } = useSettings();
  // The safe area is added to the gap of 12: an inset of 34 puts the dock 46 above the edge.
  const { bottom } = useSafeAreaInsets();
  const title = useAudioPlayer((player) => player.current?.title);
  const [isPutAway, setIsPutAway] = useState(false);
  if (isPutAway) return null;
  return (
    <View style={[styles.place, { bottom: bottom + 12 }]}>
      <View style={[styles.dock, { backgroundColor: palette.card, borderColor: palette.border }]}>
        <LinearGradient colors={[PAINT.lilac, BRAND, PAINT.champagne]} style={styles.disc}>
          <View style={[styles.hole, { backgroundColor: palette.card }]} />
        </LinearGradient>
        <View style={styles.words}>
          <Text size="detail" weight="700" numberOfLines={1}>
            {title}
          </Text>
          <PlayProgress />
        </View>
        <PlayButton size={44} />
        <IconButton icon="close" label={t('收起播放条')} onPress={() => setIsPutAway(true)} />
      </View>
    </View>
  );
}

/**
 * `box-none` lets touches beside the dock reach the page under it. The 24 taken from the greatest
 * width equals the 12 left free on either side.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', left: 12, right: 12, alignItems: 'center', pointerEvents: 'box-none' },
  dock: {
    width: '100%',
    maxWidth: CONTENT_MAX_W - 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingStart: 12,
    paddingEnd: 16,
    borderRadius: 24,
    borderWidth: StyleSheet.hairlineWidth,
    boxShadow: '0 10px 30px rgba(40, 20, 100, 0.18)',
  },
  disc: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  hole: { width: 10, height: 10, borderRadius: 5 },
  words: { flex: 1, gap: 2 },
});
