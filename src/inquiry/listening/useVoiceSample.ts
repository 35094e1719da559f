import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { getVoiceOptimizedPreset } from '@/core/voice/recordingPresets';
import { useVoiceTakes } from '@/core/voice/useVoiceTakes';

import { summarise } from './recordingSummary';
import type { VoiceRecordingSummary } from './wenDiagnosisApi';

const SAMPLE_MS = 300;

type VoiceSampleOptions = {
  /** It ends by itself after so many. */
  seconds: number;
  /** Once a recording. `isWhole` is false when the recorder did not end as it should. */
  onEnd: (summary: VoiceRecordingSummary, isWhole: boolean) => void;
};

/** Records a voice for its levels alone: the sound itself is neither sent nor kept. */
export function useVoiceSample({ seconds, onEnd }: VoiceSampleOptions) {
  const takes = useVoiceTakes(getVoiceOptimizedPreset());
  const [secondsLeft, setSecondsLeft] = useState<number>();
  const sample = useRef<{ startedAt: number; levels: number[] }>(undefined);
  const isRecording = secondsLeft !== undefined;

  const finish = async () => {
    const ended = sample.current;
    sample.current = undefined;
    if (!ended) return;
    const summary = summarise(ended.levels, Date.now() - ended.startedAt);
    const isWhole = await takes.stop().then(
      () => true,
      () => false,
    );
    setSecondsLeft(undefined);
    onEnd(summary, isWhole);
  };

  /** Rejects with `MicrophoneRefused`, or with what the recorder complains about. */
  const start = async () => {
    await takes.start(() => void finish());
    sample.current = { startedAt: Date.now(), levels: [] };
    setSecondsLeft(seconds);
  };

  const tick = useEffectEvent(() => {
    setSecondsLeft((left) => left && left - 1);
    if (secondsLeft === 1) void finish();
  });
  useEffect(() => {
    if (!isRecording) return;
    const ticking = setInterval(() => tick(), 1000);
    const sampling = setInterval(() => {
      const level = levelOf(takes);
      if (Number.isFinite(level)) sample.current?.levels.push(level!);
    }, SAMPLE_MS);
    return () => {
      clearInterval(ticking);
      clearInterval(sampling);
    };
  }, [isRecording, takes]);

  return { isRecording, secondsLeft: secondsLeft ?? seconds, start, finish };
}

function levelOf(takes: ReturnType<typeof useVoiceTakes>): number | undefined {
  try {
    return takes.level();
  } catch {
    // A moment that could not be measured is left out.
    return undefined;
  }
}
