import { callServer } from '@/core/requests/callServer';

/** Has a text spoken by the server; gives the address of the clip. */
export async function fetchSpeech(text: string): Promise<string> {
  const reply = await callServer<{ audioUrl?: string } | null>('/chat/tts', { body: { text } });
  if (!reply?.audioUrl) throw new Error('The reply has no audio.');
  return reply.audioUrl;
}
