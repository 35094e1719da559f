import { launchImageLibraryAsync } from 'expo-image-picker';

import { readablePictures } from '@/core/images/readablePictures';

/** The address of one photo; none when the user has changed their mind. */
export async function pickPhoto(quality = 0.8): Promise<string | undefined> {
  const [picture] = await readablePictures(() => launchImageLibraryAsync({ mediaTypes: 'images', quality }));
  return picture?.uri;
}
