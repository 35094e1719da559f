import { useAudioPlayer, useAudioPlayerStatus } from 'expo-audio';
import { useEffect, useRef } from 'react';

import { takeSound } from './audioMode';

/** A playback that ended stops a little before the end. */
const END_SECS = 0.05;

/** Something spoken that can be heard again; of several only the last one started goes on. */
export function useClip(url: string | undefined) {
  const player = useAudioPlayer(url);
  const { playing, didJustFinish, currentTime, duration } = useAudioPlayerStatus(player);
  const sound = useRef<ReturnType<typeof takeSound>>(undefined);

  useEffect(() => {
    if (didJustFinish) sound.current?.giveBack();
  }, [didJustFinish]);
  useEffect(() => () => sound.current?.giveBack(), []);

  const toggle = async () => {
    if (playing) {
      player.pause();
      sound.current?.giveBack();
      return;
    }
    if (didJustFinish || (duration > 0 && duration - currentTime <= END_SECS)) await player.seekTo(0);
    sound.current = takeSound('speech', player);
  };

  return { playing, currentTime, duration, toggle };
}
