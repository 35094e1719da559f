import { createContext, use, useEffect, type ReactNode } from 'react';
import { useStore } from 'zustand';

import { onPersonChange } from '@/core/storage/personalKv';

import { audioPlayer, type AudioPlayerState } from './audioPlayer';

const Player = createContext<typeof audioPlayer | undefined>(undefined);

/** What plays goes on across the screens, and ends when its listener signs out or the app ends. */
export function AudioPlayerProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    const stop = () => void audioPlayer.getState().stopAndClear();
    const stopListening = onPersonChange(stop);
    return () => {
      stopListening();
      stop();
    };
  }, []);
  return <Player value={audioPlayer}>{children}</Player>;
}

/**
 * The whole player, or what is picked from it: `useAudioPlayer((player) => player.current)` is not drawn again with
 * each position.
 */
export function useAudioPlayer(): AudioPlayerState;
export function useAudioPlayer<T>(pick: (player: AudioPlayerState) => T): T;
export function useAudioPlayer(pick: (player: AudioPlayerState) => unknown = (player) => player) {
  const player = use(Player);
  if (!player) throw new Error('useAudioPlayer 必须在 AudioPlayerProvider 内使用');
  return useStore(player, pick);
}
