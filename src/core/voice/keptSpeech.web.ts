import { fetchBlob } from '@/core/requests/fetchBlob';

import { fetchSpeech } from './fetchSpeech';

const placeOf = (text: string) => `/speech/${encodeURIComponent(text)}`;

export async function keepSpeech(text: string): Promise<void> {
  const clips = await caches.open('speech');
  if (await clips.match(placeOf(text))) return;
  await clips.put(placeOf(text), new Response(await fetchBlob(await fetchSpeech(text), 15_000)));
}

export async function keptSpeech(text: string): Promise<string | undefined> {
  const clip = await (await caches.open('speech')).match(placeOf(text));
  return clip && URL.createObjectURL(await clip.blob());
}
