import { useEffect, useState } from 'react';

import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { isRefused } from '@/core/requests/callServer';
import { feel } from '@/core/screen/press/feel';
import type { HoldState } from '@/core/voice/HoldArea';
import { isTooShort, takeDown } from '@/core/voice/transcription';
import { useVoiceTakes } from '@/core/voice/useVoiceTakes';
import { MicrophoneRefused, type VoiceRecording } from '@/core/voice/voiceTakes';
import { tg } from '@/i18n/translate';

import { useChatView } from '../chatView';
import { say } from '../conversation/say';
import { useConversation } from '../conversation/useConversation';

import { takeSpokenWords } from './takeSpokenWords';

/** Records spoken messages and brings what was understood into the conversation. */
export function useVoiceMessages() {
  const conversation = useConversation();
  const view = useChatView();
  const takes = useVoiceTakes();
  const [isRecognising, setIsRecognising] = useState(false);
  // Whoever goes back to typing has stopped speaking.
  useEffect(() => () => view.setState({ recording: 'idle' }), [view]);

  const startRecording = async (recording: HoldState) => {
    feel('medium');
    try {
      // What says "release to send" invites to speak: the microphone has to be open by then.
      if (await takes.start()) view.setState({ recording });
    } catch (error) {
      view.setState({ recording: 'idle' });
      if (error instanceof MicrophoneRefused)
        tellToAllow(tg('需要麦克风权限'), tg('需要麦克风权限才能发送语音'));
      else say(tg('录音启动失败，请重试'));
    }
  };

  /** Nothing records from here on. */
  const stop = () => {
    view.setState({ recording: 'idle' });
    return takes.stop();
  };

  const finishRecording = async () => {
    feel('light');
    try {
      const recording = await stop();
      if (recording) await deliver(recording);
    } catch {
      say(tg('录音结束失败，请重试'));
    }
  };

  const deliver = async (recording: VoiceRecording) => {
    if (isTooShort(recording)) return say(tg('说话时间太短'));
    setIsRecognising(true);
    try {
      const spoken = await takeDown(recording);
      if (!spoken) return say(tg('未识别到语音内容，请重试'));
      takeSpokenWords(conversation, view, spoken);
    } catch (error) {
      say(tg(isRefused(error) ? '语音上传失败，请重试' : '语音发送失败，请检查网络'));
    } finally {
      setIsRecognising(false);
    }
  };

  return {
    isRecognising,
    startRecording,
    finishRecording,
    /** What was recorded is thrown away; a recorder that complains has nothing to keep. */
    cancelRecording: () => void stop().catch(() => {}),
  };
}
