import { getPendingResultAsync } from 'expo-image-picker';

let hasLooked = false;

/** The photo for which the camera was open when Android ended the app behind it; it is given once. */
export async function takeLeftPhoto(): Promise<string | undefined> {
  if (hasLooked) return undefined;
  hasLooked = true;
  const left = await getPendingResultAsync().catch(() => null);
  return left && 'assets' in left ? left.assets?.[0]?.uri : undefined;
}
