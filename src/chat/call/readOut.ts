import { pause } from '@/core/requests/pause';
import { fetchSpeech } from '@/core/voice/fetchSpeech';
import { playClip } from '@/core/voice/playClip';

import type { Conversation } from '../conversation/conversation';
import { until } from '../conversation/openInTurn';

import { cutSpeakablePiece, silenceAfter, untilSilence } from './cutSpeakablePiece';

const MOST_CLIPS = 40;

/** Reads messages of a conversation aloud, also while they still grow. `onVoice` is told of each piece that is heard. */
export function createReadOut(conversation: Conversation, onVoice: () => void) {
  const clips = new Map<string, Promise<string>>();
  /** The message that is being read, and how much of it has been. */
  let place: { id: string; read: number } | undefined;

  function clipOf(words: string): Promise<string> {
    const known = clips.get(words);
    if (known) return known;
    if (clips.size >= MOST_CLIPS) clips.clear();
    const clip = fetchSpeech(words);
    clips.set(words, clip);
    clip.catch(() => clips.delete(words));
    return clip;
  }

  async function say(words: string, signal: AbortSignal) {
    try {
      const clip = await clipOf(words);
      if (signal.aborted) return;
      onVoice();
      await playClip(clip, signal);
    } catch (error) {
      // These words can still be read, and the next ones may be heard again.
      console.warn('voice call speech error:', error);
    }
  }

  /** Goes on with what was broken off, from the beginning of that sentence. */
  async function goOn(signal: AbortSignal) {
    while (place && !signal.aborted) {
      const { id, read } = place;
      const state = conversation.getState();
      const { messages, answering } = state;
      const isGrowing = answering?.id === id;
      const words = messages.find((message) => message.id === id)?.content ?? '';
      const rest = words.slice(read);
      const piece = isGrowing ? cutSpeakablePiece(rest) : untilSilence(rest);
      if (piece) {
        const spoken = piece.replace(/(?<!…)…+$/, '').trim();
        if (spoken) await say(spoken, signal);
        if (!signal.aborted && silenceAfter(piece)) await pause(silenceAfter(piece), signal);
        if (!signal.aborted) place = { id, read: read + piece.length };
      } else if (isGrowing) await until(conversation, (next) => next !== state);
      else place = undefined;
    }
  }

  return {
    /** Has words spoken in advance. */
    prepare: (words: string) => void clipOf(words).catch(() => {}),
    read(id: string, signal: AbortSignal) {
      place = { id, read: 0 };
      return goOn(signal);
    },
    goOn,
    isBrokenOff: () => !!place,
    forget() {
      place = undefined;
    },
  };
}
