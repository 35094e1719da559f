import type { ChatImageRef } from '@/core/navigation/chatRoute';
import { callServer, ServerError } from '@/core/requests/callServer';
import { createFormDataFile } from '@/core/requests/formDataFile';

/** Brings a photo to the server, which also looks whether a person is in it. */
export async function uploadSmartImage(uri: string): Promise<ChatImageRef> {
  const body = new FormData();
  body.append('file', await createFormDataFile(uri, `image-${Date.now()}.jpg`, 'image/jpeg'));
  const reply = await callServer<Partial<ChatImageRef> | null>('/upload/image-smart', { body });
  if (!reply?.url || !reply.key) throw new ServerError(200);
  return { key: reply.key, url: reply.url, isHuman: reply.isHuman === true };
}
