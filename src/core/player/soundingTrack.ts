import { createAudioPlayer } from 'expo-audio';

import { takeSound } from '@/core/voice/audioMode';

const STATUS_EVERY_MS = 500;

type Report = { isPlaying?: boolean; position?: number; duration?: number } | 'failed';

export type SoundingTrack = ReturnType<typeof soundingTrack>;

/** A track that gives way to speech and calls, comes back after them, and tells what becomes of it. */
export function soundingTrack(
  { url, title, subtitle }: Record<'url' | 'title' | 'subtitle', string>,
  tell: (report: Report) => void,
) {
  const player = createAudioPlayer(url, { updateInterval: STATUS_EVERY_MS });
  let sound: ReturnType<typeof takeSound> | undefined;

  const status = player.addListener('playbackStatusUpdate', (now) => {
    // A bad address and a refused start throw nothing.
    if (now.error) return tell('failed');
    if (now.didJustFinish) {
      sound?.giveBack();
      player.pause();
      player.seekTo(0).catch(() => {}); // The next start seeks again.
      return tell({ isPlaying: false, position: 0 });
    }
    tell({
      // A report of the very first moment calls a started player paused.
      isPlaying: player.playing,
      position: Math.round(now.currentTime * 1000),
      ...(now.duration > 0 && { duration: Math.round(now.duration * 1000) }),
    });
  });

  const heard = {
    play() {
      // Android would end a sound that has no buttons on the lock screen minutes after the app was left.
      player.setActiveForLockScreen(true, { title, artist: subtitle });
      player.play();
      tell({ isPlaying: true });
    },
    pause() {
      player.pause();
      tell({ isPlaying: false });
    },
  };

  return {
    async play() {
      sound = takeSound('music', heard);
      await sound.ready;
    },
    pause() {
      sound?.giveBack();
      heard.pause();
    },
    seekTo: (seconds: number) => player.seekTo(seconds),
    release() {
      sound?.giveBack();
      status.remove();
      player.pause();
      player.clearLockScreenControls();
      player.remove();
    },
  };
}
