import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useEvery } from '@/core/screen/presence/useEvery';
import { useVoiceTakes } from '@/core/voice/useVoiceTakes';
import { MicrophoneRefused } from '@/core/voice/voiceTakes';

import type { Sending } from './useSending';

const DM_VOICE_MAX_MS = 60_000;

/** A spoken message: a tap begins it, another ends it. */
export function useDmRecording({ sendMedia }: Sending) {
  const { t } = useSettings();
  const takes = useVoiceTakes();
  const [seconds, setSeconds] = useState<number>();
  const [isStarting, setIsStarting] = useState(false);
  const isRecording = seconds !== undefined;

  const start = async () => {
    // A second recording would leave the first one running.
    if (isStarting) return;
    setIsStarting(true);
    try {
      await takes.start();
      setSeconds(0);
    } catch (error) {
      if (error instanceof MicrophoneRefused) tellToAllow(t('无法录音'), t('请允许使用麦克风'));
      else showAlert(t('无法录音'), t('请检查麦克风权限'));
    }
    setIsStarting(false);
  };
  const finish = async ({ isSent }: { isSent: boolean }) => {
    setSeconds(undefined);
    // A recorder that fails to end has recorded nothing.
    const take = await takes.stop().catch(() => null);
    if (!take || !isSent) return;
    const durationMs = Math.max(1, Math.round(take.secs * 1000));
    await sendMedia({ uri: take.uri, kind: 'voice', draft: { msgType: 'voice', durationMs } });
  };

  const tick = () => {
    const next = (seconds ?? 0) + 1;
    if (next * 1000 >= DM_VOICE_MAX_MS) void finish({ isSent: true });
    else setSeconds(next);
  };
  useEvery(1000, tick, isRecording);

  return { isRecording, seconds: seconds ?? 0, start, finish };
}
