import { useEffect } from 'react';
import { create } from 'zustand';

import { VARIANT } from '@/core/config/variant';

import { useIsInCall } from './audioMode';
import { fetchSpeech } from './fetchSpeech';
import { keepSpeech, keptSpeech } from './keptSpeech';
import { playClip } from './playClip';

/** How much is being said, or about to be, for which the assistant's own call rests. */
export const useSaidNow = create(() => 0);
const count = (more: number) => useSaidNow.setState((now) => now + more, true);

/** Says something at once; without a line `instead`, if that was kept beforehand. */
async function sayAloud(words: string, { instead, signal }: { instead: string; signal: AbortSignal }) {
  const kept = (text: string) => keptSpeech(text).catch(() => undefined);
  count(1);
  try {
    const clip = (await kept(words)) ?? (await fetchSpeech(words).catch(() => kept(instead)));
    // What cannot be heard still stands on the screen.
    if (clip) await playClip(clip, signal).catch(() => {});
  } finally {
    count(-1);
  }
}

/** Whoever drives does not read: in a car the words of a screen are said, after a telephone call that goes on. */
export function useSaidInCar(words: string | undefined, instead = words): void {
  const isInCall = useIsInCall();
  useEffect(() => {
    if (VARIANT !== 'auto' || isInCall || !words || !instead) return;
    const over = new AbortController();
    void sayAloud(words, { instead, signal: over.signal });
    return () => over.abort();
  }, [words, instead, isInCall]);
}

/** Has words spoken beforehand that a car may have to say without a line. */
export function useKeptInCar(words: string): void {
  useEffect(() => {
    if (VARIANT === 'auto') keepSpeech(words).catch(() => {});
  }, [words]);
}
