/*
 * Draws a spoken message as a button that plays and pauses it, with its length written beside the
 * bars. The duration of the message sets both the width and the label, and useClip supplies the
 * playing state that switches the icon, the spoken label and the brightness of the bars.
 */
import { StyleSheet, View } from 'react-native';

import { isWebAddress } from '@/core/navigation/addresses';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';
import { WHITE } from '@/core/theme/tokens';
import { useClip } from '@/core/voice/useClip';

import { fmtDur } from '../look/fmtDur';
import { FeedText } from '../look/FeedLook';
import { useFeedColors } from '../look/feedColors';
import type { DmMessage } from '../messages/dmRecords';

const HEIGHTS = [10, 16, 22, 14, 9, 18, 12, 16];

/** Something spoken, as wide as it is long. */
export function VoiceBubble({ msg, mine }: { msg: DmMessage; mine: boolean }) {
  const colors = useFeedColors();
  const { t } = useSettings();
  const { mediaUrl, durationMs } = msg;
  // An address that is missing or fails the web check becomes undefined here, inside the argument,
  // because the hook itself has to be called on every render.
  const { playing, toggle } = useClip(mediaUrl && isWebAddress(mediaUrl) ? mediaUrl : undefined);
  // At least 1, so 400 ms rounds to 0 and is lifted to 1. The width grows by 3 points a second: 12
  // seconds give 84 + 36 = 120, and from 39 seconds on the limit of 200 holds.
  const seconds = Math.max(1, Math.round((durationMs ?? 0) / 1000));
  // A missing duration is written as one second, while a given one is passed on unrounded.
  const length = fmtDur(durationMs ?? seconds * 1000);
  const color = mine ? WHITE : colors.accentDeep;
  return (
    <Touch
      aria-label={`${t(playing ? '暂停' : '播放')} ${t('语音消息')} ${length}`}
      onPress={() => void toggle()}
      style={[styles.voice, { width: Math.min(200, 84 + 3 * seconds) }]}
    >
      <Icon name={playing ? 'pause' : 'play'} size={17} color={color} />
      <View style={[styles.waves, !playing && styles.idle]}>
        {HEIGHTS.map((height, place) => (
          <View key={place} style={[styles.wave, { height, backgroundColor: color }]} />
        ))}
      </View>
      <FeedText look="metaText" style={{ color }}>
        {length}
      </FeedText>
    </Touch>
  );
}

/**
 * The negative margin takes 16 points back from the 44-point touch height, so the bubble around it
 * stays low.
 */
const styles = StyleSheet.create({
  voice: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44, marginVertical: -8 },
  waves: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 2, overflow: 'hidden' },
  idle: { opacity: 0.5 },
  wave: { width: 2.5, borderRadius: 2 },
});
