import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';
import { useEffect, useRef } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import type { ChatRouteParams } from '@/core/navigation/chatRoute';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { isMeaningfulTranscript, uploadVoiceForASR } from '@/core/voice/transcription';
import { useVoiceTakes } from '@/core/voice/useVoiceTakes';
import { askForMicrophone, MicrophoneRefused } from '@/core/voice/voiceTakes';

import { voiceHandover } from './handover';

export type VoiceHoldState = 'idle' | 'recording' | 'cancel';

/** How far up the finger goes to take its words back. */
const CANCEL_RISE = 60;
const SHORTEST_SECS = 1;

type HoldToTalkProps = {
  hold: VoiceHoldState;
  onHold: (hold: VoiceHoldState) => void;
  profile: string;
  onSend: (params: ChatRouteParams) => void;
  /** What is being done with the recording. */
  onProgress: (text: string | undefined) => void;
};

/** Records while a finger rests on it. */
export function HoldToTalk({ hold, onHold, profile, onSend, onProgress }: HoldToTalkProps) {
  const { t } = useSettings();
  const takes = useVoiceTakes();
  const startY = useRef(0);
  // Before the first press: a question of the system's would take the finger away.
  useEffect(() => void askForMicrophone().catch(() => {}), []);

  const startVoiceRecording = async () => {
    try {
      await takes.start();
    } catch (error) {
      onHold('idle');
      if (error instanceof MicrophoneRefused) {
        showAlert(t('需要权限'), t('请授予麦克风权限以使用语音输入'));
      } else {
        console.error('录音启动失败:', error);
        showAlert(t('录音启动失败，请重试'));
      }
    }
  };

  const stopVoiceRecording = async () => {
    try {
      return await takes.stop();
    } catch (error) {
      console.error('停止录音失败:', error);
      return null;
    }
  };

  const finishVoiceMessage = async () => {
    const recording = await stopVoiceRecording();
    if (!recording) return;
    if (recording.secs < SHORTEST_SECS) return showAlert(t('说话时间太短'));
    onProgress(t('识别中'));
    try {
      const heard = await uploadVoiceForASR(recording.uri);
      if (isMeaningfulTranscript(heard.text)) onSend(voiceHandover({ heard, secs: recording.secs, profile }));
      else showAlert(t('未识别到语音内容，请重试'));
    } catch {
      showAlert(t('语音发送失败，请检查网络'));
    } finally {
      onProgress(undefined);
    }
  };

  const press = ({ nativeEvent }: GestureResponderEvent) => {
    startY.current = nativeEvent.pageY;
    onHold('recording');
    feel(ImpactFeedbackStyle.Medium);
    void startVoiceRecording();
  };
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    const next = startY.current - nativeEvent.pageY > CANCEL_RISE ? 'cancel' : 'recording';
    if (hold === 'idle' || hold === next) return;
    onHold(next);
    feel(ImpactFeedbackStyle.Light);
  };
  const release = () => {
    onHold('idle');
    if (hold === 'recording') void finishVoiceMessage();
    else void stopVoiceRecording();
  };
  const lose = () => {
    onHold('idle');
    void stopVoiceRecording();
  };

  return (
    <View
      accessible
      role="button"
      aria-label={t('按住说话')}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={press}
      onResponderMove={move}
      onResponderRelease={release}
      onResponderTerminate={lose}
      style={styles.area}
    >
      <Text size={16} weight="600" tone="primaryDeep">
        {t('按住说话')}
      </Text>
    </View>
  );
}

/** Devices without a motor refuse. */
const feel = (strength: ImpactFeedbackStyle) => void impactAsync(strength).catch(() => {});

const styles = StyleSheet.create({
  area: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center', userSelect: 'none' },
});
