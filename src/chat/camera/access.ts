import { launchImageLibraryAsync, requestMediaLibraryPermissionsAsync } from 'expo-image-picker';

import { readablePictures } from '@/core/images/readablePictures';

export class AlbumRefused extends Error {
  override name = 'AlbumRefused';
}

/** The address of one photo; none when the user has changed their mind. */
export async function pickPhoto(quality = 0.8): Promise<string | undefined> {
  if (!(await requestMediaLibraryPermissionsAsync()).granted) throw new AlbumRefused();
  const [picture] = await readablePictures(() => launchImageLibraryAsync({ mediaTypes: 'images', quality }));
  return picture?.uri;
}
