import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useAnnounced } from '@/core/screen/Announced';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { AT_WHEEL } from '@/core/theme/responsive';
import { TYPE } from '@/core/theme/type';
import { zh } from '@/i18n/zh';

import { LISTENING } from './callColors';
import { VOICE_CALL_PHASE_TEXT, type VoiceCallPhase } from './callWords';
import type { VoiceCall } from './voiceCall';
import { WaveBars } from './WaveBars';

/** What a tap does that one might not guess. */
const HINTS: Partial<Record<VoiceCallPhase, string>> = zh({ speaking: '轻触打断', processing: '轻触插话' });

/** Whose turn it is. A tap ends it. */
export function StatusArea({ call }: { call: VoiceCall }) {
  const { palette, t } = useSettings();
  const { phase, statusMessage, isMuted, isDeaf, level } = useStore(call.state);
  const isListening = phase === 'recording';
  const hint = isDeaf ? zh('轻触重试') : HINTS[phase];
  const line = statusMessage || (isMuted ? zh('已静音，澄岚暂时听不到你') : VOICE_CALL_PHASE_TEXT[phase]);
  const onPress = isListening ? call.finishUtterance : hint ? call.interruptSpeech : undefined;
  // Whose turn it is can be heard anyway, and a reader's voice would be taken for an answer.
  useAnnounced(statusMessage && t(statusMessage));
  return (
    <Touch role={onPress ? 'button' : 'status'} onPress={onPress} style={styles.area}>
      {hint && (
        <View style={[styles.hint, { backgroundColor: palette.primaryLight }]}>
          <Text size={TYPE.note * AT_WHEEL} weight="600" tone="primaryDeep">
            {t(hint)}
          </Text>
        </View>
      )}
      <Text size={TYPE.body * AT_WHEEL} tone="sub" style={styles.line}>
        {t(line)}
      </Text>
      <WaveBars
        isActive={isListening || phase === 'speaking'}
        color={isListening ? LISTENING : palette.primary}
        level={isListening ? level : undefined}
      />
    </Touch>
  );
}

const styles = StyleSheet.create({
  area: { minHeight: 92, alignItems: 'center', justifyContent: 'flex-end', gap: 8, paddingHorizontal: 24 },
  hint: { paddingVertical: 2, paddingHorizontal: 12, borderRadius: 12 },
  line: { textAlign: 'center' },
});
