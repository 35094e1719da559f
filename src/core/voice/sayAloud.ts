import { useEffect, useRef } from 'react';
import { create } from 'zustand';

import { VARIANT } from '@/core/config/variant';
import { takeTurns } from '@/core/storage/takeTurns';

import { useIsInCall } from './audioMode';
import { fetchSpeech } from './fetchSpeech';
import { keepSpeech, keptSpeech } from './keptSpeech';
import { playClip } from './playClip';

/** How much is being said, or about to be, for which the assistant's own call rests. */
export const useSaidNow = create(() => 0);
const count = (more: number) => useSaidNow.setState((now) => now + more, true);

const inTurn = takeTurns();

type Saying = {
  /** Said without a line, if that was kept beforehand. */
  instead: string;
  signal: AbortSignal;
  isReplaced: () => boolean;
};

/** Says something as soon as what is being said has ended. */
async function sayAloud(words: string, { instead, signal, isReplaced }: Saying) {
  const kept = (text: string) => keptSpeech(text).catch(() => undefined);
  count(1);
  try {
    // Nobody waits for the line of another.
    const clip = (await kept(words)) ?? (await fetchSpeech(words).catch(() => kept(instead)));
    // What cannot be heard still stands on the screen.
    if (clip) await inTurn(async () => isReplaced() || playClip(clip, signal)).catch(() => {});
  } finally {
    count(-1);
  }
}

/**
 * Whoever drives does not read: in a car the words of a screen are said, after a telephone call that goes on. Once begun they
 * are said to their end, whatever comes next there, unless the screen has nothing more to say.
 */
export function useSaidInCar(words: string | undefined, instead = words): void {
  const isInCall = useIsInCall();
  const isSpeaking = VARIANT === 'auto' && !isInCall && !!words;
  const over = useRef<AbortController>(undefined);
  useEffect(() => {
    if (!isSpeaking) return;
    over.current = new AbortController();
    return () => over.current?.abort();
  }, [isSpeaking]);
  useEffect(() => {
    if (!isSpeaking || !words || !instead || !over.current) return;
    let isReplaced = false;
    void sayAloud(words, { instead, signal: over.current.signal, isReplaced: () => isReplaced });
    return () => void (isReplaced = true);
  }, [isSpeaking, words, instead]);
}

/** Has words spoken beforehand that a car may have to say without a line. */
export function useKeptInCar(words: string): void {
  useEffect(() => {
    if (VARIANT === 'auto') keepSpeech(words).catch(() => {});
  }, [words]);
}
