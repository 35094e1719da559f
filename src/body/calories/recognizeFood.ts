import { PHOTO } from '@/core/composer/choosePhotos';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { readablePictures } from '@/core/images/readablePictures';
import type { LocalFile } from '@/core/requests/callServer';
import { labelled } from '@/i18n/joined';
import { tg } from '@/i18n/translate';

import type { FoodRecognition } from './calories';

export type PhotoSource = 'camera' | 'library';

/** One photo; nothing where the user gave up, or does not allow it and has been told so. */
export async function photoFrom(source: PhotoSource): Promise<LocalFile | undefined> {
  const picker = await import('expo-image-picker');
  const isCamera = source === 'camera';
  if (isCamera && !(await picker.requestCameraPermissionsAsync()).granted) {
    tellToAllow(tg('提示'), tg('需要相机权限才能拍摄食物'));
    return undefined;
  }
  const launch = isCamera ? picker.launchCameraAsync : picker.launchImageLibraryAsync;
  const [photo] = await readablePictures(() => launch(PHOTO));
  if (!photo) return undefined;
  const { uri, fileName, mimeType } = photo;
  return { uri, name: fileName || `meal-${Date.now()}.jpg`, type: mimeType || 'image/jpeg' };
}

const SURE = 0.6;
const LONGEST_NAME = 60;

/** What was recognised as the form takes it, for the user to check. */
export function intakeIn({ items, note, ...totals }: FoodRecognition) {
  const names = items.map(({ name }) => name).join(' + ');
  const lines = [
    labelled(tg, `${tg('已识别')} ${items.length} ${tg('项')}`, names),
    note && labelled(tg, tg('份量假设'), note),
    Math.min(...items.map(({ confidence = 0 }) => confidence)) < SURE && tg('把握度偏低，请核对数值后再保存'),
  ];
  return {
    name: names.slice(0, LONGEST_NAME),
    kcal: String(totals.totalKcal || 0),
    protein: String(totals.totalProtein || 0),
    fat: String(totals.totalFat || 0),
    carb: String(totals.totalCarb || 0),
    note: lines.filter(Boolean).join('\n'),
  };
}
