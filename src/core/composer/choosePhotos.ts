import type { ImagePickerOptions } from 'expo-image-picker';

import { readablePictures } from '@/core/images/readablePictures';

import { MOST_PENDING_IMAGES } from './usePendingImages';

export const PHOTO: ImagePickerOptions = { mediaTypes: 'images', quality: 0.8 };

/** Lets the user choose up to four photos. */
export async function choosePhotos(): Promise<string[]> {
  const picker = await import('expo-image-picker');
  const chosen = await readablePictures(() =>
    picker.launchImageLibraryAsync({
      ...PHOTO,
      allowsMultipleSelection: true,
      selectionLimit: MOST_PENDING_IMAGES,
    }),
  );
  // A browser knows no limit to a choice.
  return chosen.slice(0, MOST_PENDING_IMAGES).map(({ uri }) => uri);
}
