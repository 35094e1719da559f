import { useEffect, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, Vibration, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { hexToRgba } from '@/core/theme/skins';
import { HoldArea, type HoldState } from '@/core/voice/HoldArea';
import { askForMicrophone } from '@/core/voice/voiceTakes';
import { zh } from '@/i18n/zh';

import { useChatSettings, type VoiceRecordMode } from '../chatSettings';
import { useChatView, useChatViewState } from '../chatView';

import { useVoiceMessages, type VoiceMessages } from './useVoiceMessages';

const LABELS: Record<VoiceRecordMode, { idle: string; recording: string }> = zh({
  hold: { idle: '按住说话', recording: '松开发送 · 上滑取消' },
  tap: { idle: '点击开始录音', recording: '点击完成并发送' },
});

/** Takes the place of the text field while one speaks. */
export function RecordButton() {
  const { palette, t } = useSettings();
  const mode = useChatSettings(({ recordMode }) => recordMode);
  const isRecording = useChatViewState(({ recording }) => recording !== 'idle');
  const voice = useVoiceMessages();
  // Before the first press: a question of the system's would take the finger away, and a slow microphone its words.
  useEffect(() => void askForMicrophone().catch(() => {}), []);
  const label = t(LABELS[mode][isRecording ? 'recording' : 'idle']);
  const Area = mode === 'hold' ? HeldButton : TappedButton;
  return (
    <Area voice={voice} label={label}>
      <View style={[styles.face, isRecording && { backgroundColor: hexToRgba(palette.primary, 0.16) }]}>
        {voice.isRecognising && !isRecording ? (
          <>
            <ActivityIndicator size="small" color={palette.primary} />
            <Text weight="600" tone="sub">{`${t('识别中')}...`}</Text>
          </>
        ) : (
          <Text size={16} weight="600" tone="primaryDeep">
            {label}
          </Text>
        )}
      </View>
    </Area>
  );
}

type AreaProps = { voice: VoiceMessages; label: string; children: ReactNode };

function TappedButton({ voice, label, children }: AreaProps) {
  const isRecording = useChatViewState(({ recording }) => recording !== 'idle');
  return (
    <Touch
      aria-label={label}
      disabled={voice.isRecognising}
      onPress={() => void (isRecording ? voice.finishRecording() : voice.startRecording())}
      style={styles.area}
    >
      {children}
    </Touch>
  );
}

function HeldButton({ voice, label, children }: AreaProps) {
  const view = useChatView();
  const hold = useChatViewState(({ recording }) => recording);
  const turn = (recording: HoldState) => {
    view.setState({ recording });
    if (recording === 'cancel') Vibration.vibrate(30);
  };
  return (
    <HoldArea
      label={label}
      hold={hold}
      onStart={() => void voice.startRecording()}
      onTurn={turn}
      onFinish={() => void voice.finishRecording()}
      onCancel={voice.cancelRecording}
    >
      {children}
    </HoldArea>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, minHeight: 44, userSelect: 'none' },
  face: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 22,
  },
});
