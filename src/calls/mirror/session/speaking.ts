import { playClip } from '@/core/voice/playClip';

import { fetchVirozaTts } from '../virozaApi';

let voice = new AbortController();

export const hush = () => voice.abort();

type Speech = {
  /** Where the line is spoken already. */
  audioUrl?: string;
  isHushed: () => boolean;
};

/** Lets a line be heard in place of the one before. One without a voice takes as long as it takes to read. */
export function speak(text: string, { audioUrl, isHushed }: Speech) {
  hush();
  voice = new AbortController();
  const { signal } = voice;
  const readMs = Math.min(Math.max(text.length * 200, 1800), 7000);
  const read = new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), readMs));
  const clip = Promise.race([audioUrl || fetchVirozaTts(text, signal), read]);
  const sound = async () => {
    const url = await clip;
    if (!url || isHushed()) return read;
    // What cannot be heard has been read by now.
    if (!signal.aborted) await playClip(url, signal).catch(() => {});
  };
  return { started: clip, over: sound() };
}
