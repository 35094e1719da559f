import { useState } from 'react';

import { uploadSmartImage } from '@/core/images/uploadSmartImage';
import type { ChatImageRef } from '@/core/navigation/chatRoute';
import { randomUuid } from '@/core/storage/randomUuid';

import { tellUploadFailure } from './tellUploadFailure';

/** A photo that waits to be sent. */
export type PendingImage = { id: string; localUri: string } & (
  { status: 'uploading' } | ({ status: 'ready' } & ChatImageRef)
);

export const MOST_PENDING_IMAGES = 4;
const MOST_RECENT = 12;

/** The photos of the message that is being written. */
export function usePendingImages() {
  const [images, setImages] = useState<readonly PendingImage[]>([]);
  const [recent, setRecent] = useState<readonly string[]>([]);
  const remove = (id: string) => setImages((all) => all.filter((image) => image.id !== id));

  const upload = async (localUri: string) => {
    const id = randomUuid();
    setImages((all) => [...all, { id, localUri, status: 'uploading' as const }].slice(-MOST_PENDING_IMAGES));
    try {
      const uploaded = await uploadSmartImage(localUri);
      setImages((all) =>
        all.map((image) => (image.id === id ? { id, localUri, status: 'ready', ...uploaded } : image)),
      );
      setRecent((all) => [localUri, ...all].slice(0, MOST_RECENT));
    } catch (error) {
      remove(id);
      tellUploadFailure('image', error);
    }
  };

  return {
    images,
    ready: images.flatMap((image) =>
      image.status === 'ready' ? [{ key: image.key, url: image.url, isHuman: image.isHuman }] : [],
    ),
    isUploading: images.some(({ status }) => status === 'uploading'),
    /** Uploaded on this screen, the newest first. */
    recent,
    upload,
    /** Adds photos that the server has already. */
    add: (uploaded: readonly ChatImageRef[]) =>
      setImages((all) => [...all, ...uploaded.map(readyImageOf)].slice(-MOST_PENDING_IMAGES)),
    remove,
    clear: () => setImages([]),
  };
}

const readyImageOf = (image: ChatImageRef): PendingImage => ({
  id: randomUuid(),
  localUri: image.url,
  status: 'ready',
  ...image,
});
