import type { ImagePickerOptions, ImagePickerResult } from 'expo-image-picker';

import { showAlert } from '@/core/dialogs/showAlert';
import { tg } from '@/i18n/translate';

import { MOST_IMAGES } from './useHomeImages';

const PHOTO: ImagePickerOptions = { mediaTypes: 'images', quality: 0.8 };

/** Takes one photo. */
export async function takePhoto(): Promise<string[]> {
  const picker = await import('expo-image-picker');
  if (!(await picker.requestCameraPermissionsAsync()).granted) return refused(tg('需要相机权限才能拍照'));
  return urisOf(await picker.launchCameraAsync(PHOTO));
}

/** Lets the user choose up to four photos. */
export async function choosePhotos(): Promise<string[]> {
  const picker = await import('expo-image-picker');
  if (!(await picker.requestMediaLibraryPermissionsAsync()).granted)
    return refused(tg('需要相册权限才能选择图片'));
  return urisOf(
    await picker.launchImageLibraryAsync({
      ...PHOTO,
      allowsMultipleSelection: true,
      selectionLimit: MOST_IMAGES,
    }),
  );
}

function refused(message: string): string[] {
  showAlert(tg('权限提示'), message);
  return [];
}

// A browser knows no limit to a choice.
const urisOf = ({ assets }: ImagePickerResult) => (assets ?? []).slice(0, MOST_IMAGES).map(({ uri }) => uri);
