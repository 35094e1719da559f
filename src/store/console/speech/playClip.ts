import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

/** A clip that never tells its end must not hold up the rest. */
const LONGEST_MS = 20_000;

/** Plays a clip to its end, or until the signal aborts. */
export async function playClip(url: string, signal: AbortSignal): Promise<void> {
  // Other apps become quieter while the mirror speaks; where that cannot be had it speaks all the same.
  await setAudioModeAsync({
    allowsRecording: false,
    playsInSilentMode: true,
    interruptionMode: 'duckOthers',
  }).catch(() => {});
  if (signal.aborted) return;

  const player = createAudioPlayer({ uri: url }, { updateInterval: 400 });
  let limit;
  try {
    await new Promise<void>((end, fail) => {
      limit = setTimeout(end, LONGEST_MS);
      signal.addEventListener('abort', () => end());
      player.addListener('playbackStatusUpdate', ({ didJustFinish, error }) => {
        if (error) fail(new Error(error));
        else if (didJustFinish) end();
      });
      player.play();
    });
  } finally {
    clearTimeout(limit);
    player.removeAllListeners('playbackStatusUpdate');
    player.remove();
  }
}
