import { useAudioRecorder } from 'expo-audio';
import { useEffect, useMemo } from 'react';

import { getASRRecordingPreset } from './recordingPresets';
import { voiceTakesOf } from './voiceTakes';

/** Records spoken messages for as long as the component is there. */
export function useVoiceTakes(preset = getASRRecordingPreset()) {
  const recorder = useAudioRecorder(preset);
  const takes = useMemo(
    () => ({
      ...voiceTakesOf(recorder),
      /** How loud it is, in decibels below the loudest; only for a preset that measures it. */
      level: () => recorder.getStatus().metering,
    }),
    [recorder],
  );
  useEffect(
    () => () => {
      // The recorder may be gone by now, and its recording with it.
      takes.stop().catch(() => {});
    },
    [takes],
  );
  return takes;
}

export type VoiceTakes = ReturnType<typeof useVoiceTakes>;
