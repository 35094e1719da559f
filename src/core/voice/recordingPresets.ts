import { RecordingPresets, type RecordingOptions } from 'expo-audio';

/** For a message that is transcribed and can be played again. */
export const getASRRecordingPreset = (): RecordingOptions => RecordingPresets.HIGH_QUALITY;

/** For a call that listens for speech and silence by the recorder's level. */
export const getVoiceOptimizedPreset = (): RecordingOptions => ({
  ...RecordingPresets.HIGH_QUALITY,
  sampleRate: 16_000,
  numberOfChannels: 1,
  bitRate: 32_000,
  isMeteringEnabled: true,
});
