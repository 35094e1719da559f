import { StyleSheet, View } from 'react-native';

import { Icon } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';
import { useClip } from '@/core/voice/useClip';
import { zh } from '@/i18n/zh';
import { useSettings } from '@/core/preferences/SettingsProvider';

import { fmtDur } from '../look/fmtDur';
import { FeedText } from '../look/FeedLook';
import { feedStyles, useFeedColors } from '../look/feedColors';

type Tone = 'voice' | 'music';

type VoiceBarProps = {
  uri: string;
  durationMs?: number | null;
  tone?: Tone;
  /** Of a piece of music. */
  title?: string;
};

const TONES = {
  voice: { ink: 'accent', invitation: zh('点击收听') },
  music: { ink: 'accentDeep', invitation: zh('收听本曲') },
} as const;

/** Something to be heard in a post on a card. */
export const VoiceBar = (props: VoiceBarProps) => (
  <SoundBar {...props} heights={[10, 16, 22, 14, 18, 9, 20, 13]} />
);

/** The same on the page of the post. */
export const DetailVoiceBar = (props: Pick<VoiceBarProps, 'uri' | 'durationMs'>) => (
  <SoundBar {...props} heights={[10, 16, 22, 14, 18, 9, 20, 13, 17, 11]} />
);

function SoundBar({
  uri,
  durationMs,
  tone = 'voice',
  title,
  heights,
}: VoiceBarProps & { heights: number[] }) {
  const styles = useStyles();
  const { playing, toggle } = useClip(uri);
  const { t } = useSettings();
  const { ink, invitation } = TONES[tone];
  const color = useFeedColors()[ink];
  const isMusic = tone === 'music';
  const words = t(playing ? '播放中…' : invitation);
  const length = Math.round((durationMs ?? 0) / 1000) > 0 ? ` · ${fmtDur(durationMs!)}` : '';
  return (
    <Touch onPress={() => void toggle()} style={[styles.bar, isMusic && styles.music]}>
      <Icon name={playing ? 'pause-circle' : 'play-circle'} size={32} color={color} />
      <View style={[styles.waves, !playing && styles.idle]}>
        {heights.map((height, place) => (
          <View key={place} style={[styles.wave, { height, backgroundColor: color }]} />
        ))}
      </View>
      <View style={styles.words}>
        {isMusic && !!title && (
          <FeedText look="nickname" numberOfLines={1}>
            {title}
          </FeedText>
        )}
        <FeedText look="actionText" numberOfLines={1} style={isMusic && { color }}>
          {words + length}
        </FeedText>
      </View>
    </Touch>
  );
}

const useStyles = feedStyles((colors) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      minHeight: 52,
      marginTop: 10,
      paddingHorizontal: 12,
      paddingVertical: 8,
      borderRadius: 14,
      backgroundColor: colors.accentSoft,
    },
    music: { backgroundColor: colors.dawn, borderWidth: 1, borderColor: colors.line },
    waves: { flexDirection: 'row', alignItems: 'center', gap: 3 },
    idle: { opacity: 0.55 },
    wave: { width: 3, borderRadius: 2 },
    words: { flex: 1, minWidth: 0 },
  }),
);
