/*
 * Gets one report as a local file, picked from the device or photographed, in the shape that an
 * upload takes. Both ways resolve to undefined when the user backs out, so the caller just has to
 * stop there. Each picker library is imported when its way is first taken, not when the app
 * starts.
 */
import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { readablePictures } from '@/core/images/readablePictures';
import type { LocalFile } from '@/core/requests/callServer';
import { overApp } from '@/core/screen/layers/overApp';
import { tg } from '@/i18n/translate';

export type GeneticSource = 'file' | 'camera';

const REPORT_TYPES = [
  'image/*',
  'application/pdf',
  'application/msword',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'text/plain',
];

/** A report from the device or from paper; nothing where the user gave up, or where it failed and that was told. */
export const chooseReport = (source: GeneticSource): Promise<LocalFile | undefined> =>
  source === 'file' ? chooseDocument() : photographReport();

async function chooseDocument(): Promise<LocalFile | undefined> {
  // The import stands inside the `try` as well, so a picker that cannot be loaded ends in the same
  // message as one that fails.
  try {
    const { getDocumentAsync } = await import('expo-document-picker');
    const { assets } = await overApp(() =>
      getDocumentAsync({ type: REPORT_TYPES, copyToCacheDirectory: true, base64: false }),
    );
    // A cancelled choice has null for `assets`, which becomes an empty list and so no file.
    const [file] = assets ?? [];
    if (!file) return undefined;
    const { uri, name, mimeType } = file;
    // `||` also replaces an empty name or type, not just a missing one.
    return { uri, name: name || `基因报告-${Date.now()}`, type: mimeType || 'application/octet-stream' };
  } catch (error) {
    console.error('choose report error:', error);
    showAlert(tg('提示'), tg('文件选择失败，请重试'));
    return undefined;
  }
}

async function photographReport(): Promise<LocalFile | undefined> {
  const picker = await import('expo-image-picker');
  // Permission is asked for before the camera is launched; a refusal explains what is needed and
  // ends here.
  if (!(await picker.requestCameraPermissionsAsync()).granted) {
    tellToAllow(tg('提示'), tg('需要相机权限才能拍摄基因报告'));
    return undefined;
  }
  // A camera that does not open says so itself.
  const take = () =>
    picker
      .launchCameraAsync({ mediaTypes: 'images', quality: 0.85 })
      .catch(() => ({ canceled: true as const, assets: null }));
  const [photo] = await readablePictures(take);
  if (!photo) return undefined;
  const { uri, fileName, mimeType } = photo;
  return { uri, name: fileName || `${tg('基因报告拍照')}-${Date.now()}.jpg`, type: mimeType || 'image/jpeg' };
}
