import type { Sharp } from 'sharp';
import type { SentFile } from './fileTypes';
import { onThreads } from './inTurns';

/** More than a phone's camera takes. A picture's head tells its size, so that a larger one is never unfolded. */
const MOST_PIXELS = 50_000_000;

/** Red, green and blue of a picture's points once it was made small; none of a kind that cannot be opened here. */
export async function picturePixels(file: SentFile, shrink: (picture: Sharp) => Sharp): Promise<Buffer> {
  // Loaded with the first photo: the service has to be ready at once.
  const { default: sharp } = await import('sharp');
  const bytes = await file.bytes();
  const picture = shrink(sharp(bytes, { limitInputPixels: MOST_PIXELS }));
  return onThreads(() => picture.removeAlpha().toColourspace('srgb').raw().toBuffer()).catch(() =>
    Buffer.alloc(0),
  );
}
