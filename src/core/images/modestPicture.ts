import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

type PictureSize = { /** Its longer one, in points. */ side?: number; quality?: number };

/**
 * A copy as an upright JPEG that is no larger than what is looked for in it needs. A phone's own pictures are ten times
 * as large, and those of an iPhone are in a format that few can read.
 */
export async function modestPicture(
  uri: string,
  { side = 1600, quality = 0.8 }: PictureSize = {},
): Promise<string> {
  const picture = await ImageManipulator.manipulate(uri).renderAsync();
  const share = side / Math.max(picture.width, picture.height);
  const modest =
    share < 1
      ? await ImageManipulator.manipulate(picture)
          .resize({ width: Math.round(picture.width * share) })
          .renderAsync()
      : picture;
  return (await modest.saveAsync({ format: SaveFormat.JPEG, compress: quality })).uri;
}
