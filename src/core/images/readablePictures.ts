import type { ImagePickerAsset, ImagePickerResult } from 'expo-image-picker';

import { showAlert } from '@/core/dialogs/showAlert';
import { overApp } from '@/core/screen/layers/overApp';
import { tg } from '@/i18n/translate';

/** Lets the user choose; of the chosen pictures those that can be shown. In a browser anything can be chosen: what is no picture, or a damaged one, is told. */
export async function readablePictures(
  choose: () => Promise<ImagePickerResult>,
): Promise<ImagePickerAsset[]> {
  // The picker refuses the whole choice for one file that is no picture.
  const assets = await overApp(choose).then(
    ({ assets }) => assets ?? [],
    () => undefined,
  );
  const readable = (assets ?? []).filter(({ width, height }) => width > 0 && height > 0);
  if (!assets || readable.length < assets.length)
    showAlert(tg('提示'), tg('选中的文件不是图片，或者已经损坏，请换一张'));
  return readable;
}
