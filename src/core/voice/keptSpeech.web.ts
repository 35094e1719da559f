import { transfer } from '@/core/requests/exchange';

import { fetchSpeech } from './fetchSpeech';

const placeOf = (text: string) => `/speech/${encodeURIComponent(text)}`;

export async function keepSpeech(text: string): Promise<void> {
  const clips = await caches.open('speech');
  if (await clips.match(placeOf(text))) return;
  const clip = await transfer(await fetchSpeech(text), { timeoutMs: 15_000 }, (reply) => reply.blob());
  await clips.put(placeOf(text), new Response(clip));
}

export async function keptSpeech(text: string): Promise<string | undefined> {
  const clip = await (await caches.open('speech')).match(placeOf(text));
  return clip && URL.createObjectURL(await clip.blob());
}
