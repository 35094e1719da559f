import type { ImagePickerResult } from 'expo-image-picker';

import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { readablePictures } from '@/core/images/readablePictures';
import type { LocalFile } from '@/core/requests/callServer';
import { overApp } from '@/core/screen/layers/overApp';
import { tg } from '@/i18n/translate';

export const ATTACHMENT_DOC_TYPES = [
  'application/pdf',
  'application/msword',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  'text/plain',
];

const PHOTO = { mediaTypes: 'images', quality: 0.85 } as const;

/** A paper under the camera; nothing where the user gave up. */
export async function photographPaper(): Promise<LocalFile | undefined> {
  const picker = await import('expo-image-picker');
  if ((await picker.requestCameraPermissionsAsync()).granted) {
    return photoFile(() => picker.launchCameraAsync(PHOTO), '拍照资料');
  }
  tellToAllow(tg('提示'), tg('需要相机权限才能拍摄就医资料'));
  return undefined;
}

export async function choosePicture(): Promise<LocalFile | undefined> {
  const picker = await import('expo-image-picker');
  return photoFile(() => picker.launchImageLibraryAsync(PHOTO), '图片资料');
}

export async function chooseDocument(): Promise<LocalFile | undefined> {
  try {
    const { getDocumentAsync } = await import('expo-document-picker');
    const { assets } = await overApp(() =>
      getDocumentAsync({ type: ATTACHMENT_DOC_TYPES, copyToCacheDirectory: true, base64: false }),
    );
    const [file] = assets ?? [];
    if (!file) return undefined;
    const { uri, name, mimeType } = file;
    return { uri, name: name || `文档-${Date.now()}.pdf`, type: mimeType || 'application/pdf' };
  } catch (error) {
    console.error('choose document error:', error);
    showAlert(tg('提示'), tg('文档选择失败，请重试'));
    return undefined;
  }
}

async function photoFile(
  choose: () => Promise<ImagePickerResult>,
  name: string,
): Promise<LocalFile | undefined> {
  const [photo] = await readablePictures(choose);
  if (!photo) return undefined;
  const { uri, fileName, mimeType } = photo;
  return { uri, name: fileName || `${name}-${Date.now()}.jpg`, type: mimeType || 'image/jpeg' };
}
