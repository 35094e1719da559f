import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import type { ChatImageRef } from '@/core/navigation/chatRoute';
import { callServer, ServerError } from '@/core/requests/callServer';
import { createFormDataFile } from '@/core/requests/formDataFile';
import { tg } from '@/i18n/translate';

/** A photo that waits to be sent with the message. */
export type HomeImageAttachment = { id: string; localUri: string } & (
  { status: 'uploading' } | ({ status: 'ready' } & ChatImageRef)
);

export const MOST_IMAGES = 4;

/** The photos of the message that is being written. */
export function useHomeImages() {
  const [images, setImages] = useState<readonly HomeImageAttachment[]>([]);
  const remove = (id: string) => setImages((all) => all.filter((image) => image.id !== id));

  const uploadHomeImage = async (localUri: string) => {
    const id = `pending-${Date.now()}-${Math.random().toString(36).slice(2, 6)}`;
    setImages((all) => [...all, { id, localUri, status: 'uploading' as const }].slice(-MOST_IMAGES));
    try {
      const uploaded = await uploadSmartImage(localUri);
      setImages((all) =>
        all.map((image) => (image.id === id ? { id, localUri, status: 'ready', ...uploaded } : image)),
      );
    } catch (error) {
      remove(id);
      tellFailure(error);
    }
  };

  return {
    images,
    ready: images
      .filter((image) => image.status === 'ready')
      .map(({ key, url, isHuman }) => ({ key, url, isHuman })),
    isUploading: images.some(({ status }) => status === 'uploading'),
    uploadHomeImage,
    remove,
    clear: () => setImages([]),
  };
}

async function uploadSmartImage(uri: string): Promise<ChatImageRef> {
  const body = new FormData();
  body.append('file', await createFormDataFile(uri, `image-${Date.now()}.jpg`, 'image/jpeg'));
  const reply = await callServer<Partial<ChatImageRef> | null>('/upload/image-smart', { body });
  if (!reply?.url || !reply.key) throw new ServerError(200);
  return { key: reply.key, url: reply.url, isHuman: reply.isHuman === true };
}

function tellFailure(error: unknown) {
  if (error instanceof ServerError && error.status > 0) {
    showAlert(tg('上传失败'), error.reason ?? tg('图片上传失败，请重试'));
    return;
  }
  console.error('首页图片上传失败:', error);
  showAlert(tg('提示'), tg('图片上传失败，请检查网络后重试'));
}
