import { createAudioPlayer } from 'expo-audio';

import { takeSound } from './audioMode';

/** A clip that neither plays nor tells its end must not hold up the rest. */
const PATIENCE_MS = 6000;

/** Plays a clip to its end, or until the signal aborts. */
export async function playClip(url: string, signal: AbortSignal): Promise<void> {
  if (signal.aborted) return;
  const player = createAudioPlayer({ uri: url }, { updateInterval: 400 });
  const sound = takeSound('speech', player);
  let patience: ReturnType<typeof setTimeout> | undefined;
  try {
    await sound.ready;
    if (signal.aborted) return;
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
    });
  } finally {
    clearTimeout(patience);
    sound.giveBack();
    player.removeAllListeners('playbackStatusUpdate');
    player.remove();
  }
}
