import { Image } from 'expo-image';

/** Removes the pictures that were kept to be shown again. */
export async function clearImageCache(): Promise<void> {
  const isCleared = (await Image.clearMemoryCache()) && (await Image.clearDiskCache());
  if (!isCleared) throw new Error('The image loader kept its pictures');
}
