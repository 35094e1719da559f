import { isAvailableAsync, shareAsync } from 'expo-sharing';

import { overApp } from '@/core/screen/layers/overApp';

/** Hands a PNG file to the system's share sheet; resolves to false where there is none. */
export async function sharePicture(uri: string, title: string): Promise<boolean> {
  if (!(await isAvailableAsync())) return false;
  await overApp(() => shareAsync(uri, { mimeType: 'image/png', dialogTitle: title, UTI: 'public.png' }));
  return true;
}
