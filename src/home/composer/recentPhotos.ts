import { AssetField, MediaType, Query, requestPermissionsAsync } from 'expo-media-library';

const MOST_RECENT = 24;

/** The newest photos' addresses, newest first; none while the user does not let us see them. */
export async function loadRecentPhotos(): Promise<string[]> {
  if (!(await requestPermissionsAsync(false, ['photo'])).granted) return [];
  const photos = await new Query()
    .eq(AssetField.MEDIA_TYPE, MediaType.IMAGE)
    .orderBy({ key: AssetField.CREATION_TIME, ascending: false })
    .limit(MOST_RECENT)
    .exe();
  return Promise.all(photos.map((photo) => photo.getUri()));
}
