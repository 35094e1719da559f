import { createStore, useStore } from 'zustand';

import { pause } from '@/core/requests/pause';

import { speakInquiryText } from '../session/inquiryApi';
import { readingMs } from './readingMs';
import { createSpeechQueue } from './speechQueue';

export interface SubtitleLine {
  id: number;
  /** The mirror itself, or an acknowledgement on the customer's side. */
  from: 'viroza' | 'user';
  text: string;
}

const MOST_LINES = 9;

interface GuidanceState {
  lines: readonly SubtitleLine[];
  isPaused: boolean;
}

export type Guidance = ReturnType<typeof createGuidance>;

/**
 * Everything the mirror says from its waking until it rests again: each line stands under the stage at once,
 * and is spoken in its turn.
 */
export function createGuidance() {
  const state = createStore<GuidanceState>(() => ({ lines: [], isPaused: false }));
  const queue = createSpeechQueue({
    synthesize: speakInquiryText,
    play: async (url, signal) => (await import('@/core/voice/playClip')).playClip(url, signal),
  });
  let lastId = 0;
  let isOver = false;

  /** Gives the words to be spoken; none for a blank line and for one that is not the mirror's. */
  function show(text: string, from: SubtitleLine['from']): string {
    if (isOver) return '';
    const line = { id: ++lastId, from, text };
    state.setState(({ lines }) => ({ lines: [...lines, line].slice(-MOST_LINES) }));
    return from === 'viroza' ? text.trim() : '';
  }

  return {
    state,

    say(text: string, from: SubtitleLine['from'] = 'viroza'): void {
      const words = show(text, from);
      if (words && !state.getState().isPaused) void queue.speak(words);
    },

    /** Resolves when the line has been spoken or, while speech is paused, can have been read. */
    async sayWait(text: string, from: SubtitleLine['from'] = 'viroza'): Promise<void> {
      const words = show(text, from);
      if (!words) return;
      return state.getState().isPaused ? pause(readingMs(words)) : queue.speak(words);
    },

    /** Nobody needs to hear the rest of what was said. */
    hush: queue.stop,

    /** Whoever is received next learns nothing of what was said to the last one, who may also have muted the mirror. */
    forget(): void {
      queue.stop();
      state.setState({ lines: [], isPaused: false });
    },

    /** What was said before a pause is not said again after it. */
    setPaused(isPaused: boolean): void {
      state.setState({ isPaused });
      if (isPaused) queue.stop();
    },

    /** Whoever is still at work finds no ear any more. */
    end(): void {
      isOver = true;
      queue.stop();
    },
  };
}

export const useGuidance = ({ state }: Guidance) => useStore(state);
