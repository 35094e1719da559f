import { useEffect, useEffectEvent, useState } from 'react';

import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { GhostBtn } from '@/store/kit/buttons';

const LISTENING_MS = 2400;

/** The mirror listens for a moment and then wakes: nothing is recorded or recognised. */
export function useVoiceWake(onHeard: (line: string) => void) {
  const [isListening, setIsListening] = useState(false);
  const wake = useEffectEvent(() => onHeard('听见了，魔镜在此。请选择今日调理的客户档案。'));
  useEffect(() => {
    if (!isListening) return;
    const moment = setTimeout(() => wake(), LISTENING_MS);
    return () => clearTimeout(moment);
  }, [isListening]);

  const listen = async () => {
    if (await mayListen()) setIsListening(true);
    else tellToAllow('需要麦克风权限', '语音唤醒需要麦克风。你也可以直接轻触镜面唤醒。');
  };
  return { isListening, listen };
}

async function mayListen(): Promise<boolean> {
  try {
    const { AudioModule } = await import('expo-audio');
    return (await AudioModule.requestRecordingPermissionsAsync()).granted;
  } catch {
    // Nobody could be asked, and nobody needs the microphone: the mirror wakes all the same.
    return true;
  }
}

export const VoiceWakeButton = ({ isListening, listen }: ReturnType<typeof useVoiceWake>) => (
  <GhostBtn
    icon="mic-outline"
    label={isListening ? '正在唤醒…' : '语音唤醒'}
    onPress={listen}
    disabled={isListening}
  />
);
