import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, Vibration, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { HoldArea, type HoldState } from '@/core/voice/HoldArea';
import { askForMicrophone } from '@/core/voice/voiceTakes';
import { zh } from '@/i18n/zh';

import { useRecordMode } from '../chatSettings';
import { useChatView, useChatViewState } from '../chatView';

import { useVoiceMessages } from './useVoiceMessages';

const LABELS = zh({
  idle: { hold: '按住说话', tap: '点击开始录音' },
  recording: '松开发送 · 上滑取消',
  tapped: '点击完成并发送',
});

/** Takes the place of the text field while one speaks. */
export function RecordButton() {
  const { palette, t } = useSettings();
  const view = useChatView();
  const mode = useRecordMode();
  const hold = useChatViewState(({ recording }) => recording);
  const voice = useVoiceMessages();
  // Before the first press: a question of the system's would take the finger away, and a slow microphone its words.
  useEffect(() => void askForMicrophone().catch(() => {}), []);

  const isRecording = hold !== 'idle';
  const label = t(!isRecording ? LABELS.idle[mode] : LABELS[hold === 'tapped' ? 'tapped' : 'recording']);
  const turn = (recording: HoldState) => {
    view.setState({ recording });
    if (recording === 'cancel') Vibration.vibrate(30);
  };
  return (
    <HoldArea
      label={label}
      hold={hold}
      isTapped={mode === 'tap'}
      onStart={(start) => void voice.startRecording(start)}
      onTurn={turn}
      onFinish={() => void voice.finishRecording()}
      onCancel={voice.cancelRecording}
    >
      <View style={[styles.face, isRecording && { backgroundColor: hexToRgba(palette.primary, 0.16) }]}>
        {voice.isRecognising && !isRecording ? (
          <>
            <ActivityIndicator size="small" color={palette.primary} />
            <Text weight="600" tone="sub">{`${t('识别中')}...`}</Text>
          </>
        ) : (
          <Text size="heading" weight="600" tone="primaryDeep">
            {label}
          </Text>
        )}
      </View>
    </HoldArea>
  );
}

const styles = StyleSheet.create({
  face: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 22,
  },
});
