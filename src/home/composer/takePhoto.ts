import { PHOTO } from '@/core/composer/choosePhotos';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { readablePictures } from '@/core/images/readablePictures';
import { tg } from '@/i18n/translate';

/** Has the system's camera take one photo. */
export async function takePhoto(): Promise<string | undefined> {
  const picker = await import('expo-image-picker');
  if (!(await picker.requestCameraPermissionsAsync()).granted) {
    tellToAllow(tg('权限提示'), tg('需要相机权限才能拍照'));
    return undefined;
  }
  const [picture] = await readablePictures(() => picker.launchCameraAsync(PHOTO));
  return picture?.uri;
}
