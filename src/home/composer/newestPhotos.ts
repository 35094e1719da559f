import { Asset, AssetField, MediaType, Query, requestPermissionsAsync } from 'expo-media-library';

const MOST_RECENT = 24;

/**
 * The newest photos, newest first; none while the user does not let us see them. They are named by their place in the
 * album, so that a small picture can be shown without bringing the whole one from the cloud.
 */
export async function loadNewestPhotos(): Promise<string[]> {
  if (!(await requestPermissionsAsync(false, ['photo'])).granted) return [];
  const photos = await new Query()
    .eq(AssetField.MEDIA_TYPE, MediaType.IMAGE)
    .orderBy({ key: AssetField.CREATION_TIME, ascending: false })
    .limit(MOST_RECENT)
    .exe();
  return photos.map(({ id }) => id);
}

export const albumFileOf = (photo: string): Promise<string> => new Asset(photo).getUri();
