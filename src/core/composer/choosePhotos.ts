import type { ImagePickerOptions } from 'expo-image-picker';

import { showAlert } from '@/core/dialogs/showAlert';
import { readablePictures } from '@/core/images/readablePictures';
import { tg } from '@/i18n/translate';

import { MOST_PENDING_IMAGES } from './usePendingImages';

export const PHOTO: ImagePickerOptions = { mediaTypes: 'images', quality: 0.8 };

/** Lets the user choose up to four photos. `refusal` is what is said where the album stays closed. */
export async function choosePhotos(refusal: string): Promise<string[]> {
  const picker = await import('expo-image-picker');
  if (!(await picker.requestMediaLibraryPermissionsAsync()).granted) {
    showAlert(tg('权限提示'), refusal);
    return [];
  }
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
