import { create } from 'zustand';

import type { SoundingTrack } from './soundingTrack';

/** Two tracks are the same when their ids are strictly equal. */
export type AudioTrack = { id: number | string; url: string; title: string; subtitle: string };

/** Times in whole milliseconds. They and `isPlaying` describe `current`. */
export type AudioPlayerState = {
  current: AudioTrack | null;
  isPlaying: boolean;
  position: number;
  /** 0 until it is known. */
  duration: number;
  busy: boolean;
  /** Starts, pauses or resumes. A track that cannot be heard leaves the player empty. */
  playOrToggle: (track: AudioTrack) => Promise<void>;
  /** For whoever asks for a track and not for its button: one that plays already goes on. */
  play: (track: AudioTrack) => Promise<void>;
  stopAndClear: () => Promise<void>;
};

const IDLE = { current: null, isPlaying: false, position: 0, duration: 0 };
/** A track that was paused so near its end begins anew. */
const END_MS = 500;

/** The one player of the whole app. Screens read it with `useAudioPlayer`. */
export const audioPlayer = create<AudioPlayerState>((set, get) => {
  let sounding: SoundingTrack | undefined;
  /** Rises with each start and each stop: what still comes from an earlier track changes nothing. */
  let turn = 0;

  const release = () => {
    turn += 1;
    sounding?.release();
    sounding = undefined;
  };
  const clear = () => {
    release();
    set(IDLE);
  };

  const toggle = async (track: SoundingTrack) => {
    const { isPlaying, position, duration } = get();
    if (isPlaying) return track.pause();
    if (duration > 0 && position >= duration - END_MS) await track.seekTo(0);
    await track.play();
  };

  const begin = async (track: AudioTrack) => {
    release();
    const own = turn;
    set({ ...IDLE, current: track });
    // The device's sound comes with the first track, not with the app's start.
    const { soundingTrack } = await import('./soundingTrack');
    if (own !== turn) return;
    sounding = soundingTrack(track, (report) => {
      if (own !== turn) return;
      if (report === 'failed') clear();
      else set(report);
    });
    await sounding.play();
  };

  return {
    ...IDLE,
    busy: false,

    async playOrToggle(track) {
      if (get().busy) return;
      set({ busy: true });
      const isSame = get().current?.id === track.id;
      const asked = turn + (isSame && sounding ? 0 : 1);
      try {
        await (isSame && sounding ? toggle(sounding) : begin(track));
      } catch {
        // A track that cannot be heard disappears from the player: that says it. A later one stays.
        if (asked === turn) clear();
      }
      set({ busy: false });
    },

    async play(track) {
      const { current, isPlaying, playOrToggle } = get();
      if (!isPlaying || current?.id !== track.id) await playOrToggle(track);
    },

    async stopAndClear() {
      clear();
    },
  };
});
