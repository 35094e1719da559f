import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { feel } from '@/core/screen/press/feel';
import { Text } from '@/core/screen/Text';
import { HoldArea, type HoldState } from '@/core/voice/HoldArea';
import { isTooShort, takeDown, type SpokenMessage } from '@/core/voice/transcription';
import { useVoiceTakes } from '@/core/voice/useVoiceTakes';
import { askForMicrophone, MicrophoneRefused } from '@/core/voice/voiceTakes';

type HoldToTalkProps = {
  hold: HoldState;
  onHold: (hold: HoldState) => void;
  onSend: (spoken: SpokenMessage) => void;
  /** What is being done with the recording. */
  onProgress: (text: string | undefined) => void;
};

/** Records while a finger rests on it; for elders from one tap to the next. */
export function HoldToTalk({ hold, onHold, onSend, onProgress }: HoldToTalkProps) {
  const { t, isElder } = useSettings();
  const takes = useVoiceTakes();
  // Before the first press: a question of the system's would take the finger away.
  useEffect(() => void askForMicrophone().catch(() => {}), []);

  const startVoiceRecording = async (start: HoldState) => {
    feel('medium');
    try {
      // What says "release to send" invites to speak: the microphone has to be open by then.
      if (await takes.start()) onHold(start);
    } catch (error) {
      onHold('idle');
      if (error instanceof MicrophoneRefused) {
        tellToAllow(t('需要权限'), t('请授予麦克风权限以使用语音输入'));
      } else {
        console.error('录音启动失败:', error);
        showAlert(t('录音启动失败，请重试'));
      }
    }
  };

  const stopVoiceRecording = async () => {
    onHold('idle');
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
    if (isTooShort(recording)) return showAlert(t('说话时间太短'));
    onProgress(t('识别中'));
    try {
      const spoken = await takeDown(recording);
      if (spoken) onSend(spoken);
      else showAlert(t('未识别到语音内容，请重试'));
    } catch {
      showAlert(t('语音发送失败，请检查网络'));
    } finally {
      onProgress(undefined);
    }
  };

  const label = t(hold === 'tapped' ? '点击完成并发送' : isElder ? '点击开始录音' : '按住说话');
  return (
    <HoldArea
      label={label}
      hold={hold}
      isTapped={isElder}
      onStart={(start) => void startVoiceRecording(start)}
      onTurn={(next) => {
        onHold(next);
        feel('light');
      }}
      onFinish={() => void finishVoiceMessage()}
      onCancel={() => void stopVoiceRecording()}
    >
      <View style={styles.face}>
        <Text size="heading" weight="600" tone="primaryDeep">
          {label}
        </Text>
      </View>
    </HoldArea>
  );
}

const styles = StyleSheet.create({ face: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
