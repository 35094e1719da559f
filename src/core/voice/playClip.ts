import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

/** A clip that neither plays nor tells its end must not hold up the rest. */
const PATIENCE_MS = 6000;

/** Plays a clip to its end, or until the signal aborts. */
export async function playClip(url: string, signal: AbortSignal): Promise<void> {
  // Other apps become quieter while ours speaks; where that cannot be had it speaks all the same.
  await setAudioModeAsync({
    allowsRecording: false,
    playsInSilentMode: true,
    interruptionMode: 'duckOthers',
  }).catch(() => {});
  if (signal.aborted) return;

  const player = createAudioPlayer({ uri: url }, { updateInterval: 400 });
  let patience: ReturnType<typeof setTimeout> | undefined;
  try {
    await new Promise<void>((end, fail) => {
      const waitOn = () => {
        clearTimeout(patience);
        patience = setTimeout(end, PATIENCE_MS);
      };
      signal.addEventListener('abort', () => end());
      player.addListener('playbackStatusUpdate', ({ didJustFinish, playing, error }) => {
        if (error) fail(new Error(error));
        else if (didJustFinish) end();
        else if (playing) waitOn();
      });
      waitOn();
      player.play();
    });
  } finally {
    clearTimeout(patience);
    player.removeAllListeners('playbackStatusUpdate');
    player.remove();
  }
}
