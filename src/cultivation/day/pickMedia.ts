import type { ImagePickerAsset, ImagePickerOptions } from 'expo-image-picker';

import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { mayUseCamera } from '@/core/images/mayUseCamera';
import { overApp } from '@/core/screen/layers/overApp';
import { tg } from '@/i18n/translate';

const OPTIONS: ImagePickerOptions = { quality: 0.7, videoMaxDuration: 60 };

/** A photo or a video from the album; nothing when the user thinks better of it. */
export async function chooseMedia(): Promise<ImagePickerAsset | undefined> {
  const picker = await import('expo-image-picker');
  const { assets } = await overApp(() =>
    picker.launchImageLibraryAsync({ ...OPTIONS, mediaTypes: ['images', 'videos'] }),
  );
  return assets?.[0];
}

/** Asks what to take, then takes it. */
export const takeMedia = (): Promise<ImagePickerAsset | undefined> =>
  new Promise((resolve, reject) => {
    const take = (kind: 'images' | 'videos') => void takeWithCamera(kind).then(resolve, reject);
    showAlert(tg('相机'), tg('选择拍摄类型'), [
      { text: tg('取消'), style: 'cancel', onPress: () => resolve(undefined) },
      { text: tg('拍照'), onPress: () => take('images') },
      { text: tg('拍视频'), onPress: () => take('videos') },
    ]);
  });

async function takeWithCamera(kind: 'images' | 'videos'): Promise<ImagePickerAsset | undefined> {
  if (!(await mayUseCamera())) {
    tellToAllow(tg('提示'), tg('需要相机权限才能拍照或拍视频'));
    return undefined;
  }
  const picker = await import('expo-image-picker');
  const { assets } = await overApp(() => picker.launchCameraAsync({ ...OPTIONS, mediaTypes: [kind] }));
  return assets?.[0];
}
