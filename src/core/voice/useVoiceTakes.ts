import { useAudioRecorder } from 'expo-audio';
import { useEffect, useMemo } from 'react';

import { getASRRecordingPreset } from './recordingPresets';
import { voiceTakesOf } from './voiceTakes';

/** Records spoken messages for as long as the component is there. */
export function useVoiceTakes() {
  const recorder = useAudioRecorder(getASRRecordingPreset());
  const takes = useMemo(() => voiceTakesOf(recorder), [recorder]);
  useEffect(
    () => () => {
      // The recorder may be gone by now, and its recording with it.
      takes.stop().catch(() => {});
    },
    [takes],
  );
  return takes;
}
