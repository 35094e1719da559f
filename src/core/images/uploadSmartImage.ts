import type { ChatImageRef } from '@/core/navigation/chatRoute';
import { ServerError, uploadTo } from '@/core/requests/callServer';

import { modestPicture } from './modestPicture';

/** Brings a photo to the server, which also looks whether a person is in it. */
export async function uploadSmartImage(uri: string): Promise<ChatImageRef> {
  const photo = { uri: await modestPicture(uri), name: `image-${Date.now()}.jpg`, type: 'image/jpeg' };
  const reply = await uploadTo<Partial<ChatImageRef> | null>('/upload/image-smart', photo);
  if (!reply?.url || !reply.key) throw new ServerError(200);
  return { key: reply.key, url: reply.url, isHuman: reply.isHuman === true };
}
