import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { useClip } from '@/core/voice/useClip';

import { useChatSettings } from '../chatSettings';
import type { ChatMessage } from '../conversation/chatMessage';

const BARS = [10, 16, 22, 16, 12, 18, 10];

/** A spoken message can be heard again. */
export function VoiceMessageContent({ message, textSize }: { message: ChatMessage; textSize: number }) {
  const { t } = useSettings();
  const showTranscript = useChatSettings((settings) => settings.showTranscript);
  const { playing, toggle } = useClip(message.audioUrl);
  const seconds = Math.max(1, Math.round((message.audioDuration ?? 0) / 1000));

  return (
    <View style={styles.body}>
      <Touch
        aria-label={playing ? t('暂停') : t('播放')}
        onPress={toggle}
        style={[styles.player, { width: Math.min(240, 96 + seconds * 4) }]}
      >
        <Icon name={playing ? 'pause' : 'play'} size={18} color={WHITE} />
        <View style={[styles.bars, { opacity: playing ? 1 : 0.55 }]}>
          {BARS.map((height, index) => (
            <View key={index} style={[styles.bar, { height }]} />
          ))}
        </View>
        <Text size="body" style={styles.light}>{`${seconds}"`}</Text>
      </Touch>
      {showTranscript && message.content !== '' && (
        <Text size={textSize} style={[styles.light, styles.transcript]}>
          {message.content}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 8 },
  player: { minHeight: 28, maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 10 },
  bars: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 3 },
  bar: { width: 3, borderRadius: 1.5, backgroundColor: WHITE },
  light: { color: WHITE },
  transcript: {
    paddingTop: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: hexToRgba(WHITE, 0.4),
  },
});
