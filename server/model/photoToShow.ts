import { onThreads } from '../core/inTurns';
import type { Uploads } from '../core/uploads';

const SIDE = 1024;

/** A picture as it travels to the model: small, and without the place and time that cameras write into it. */
export async function photoToShow(uploads: Uploads, key: string): Promise<string | undefined> {
  const file = await uploads.read(key);
  if (!file) return undefined;
  const { default: sharp } = await import('sharp');
  const picture = sharp(file.bytes, { limitInputPixels: 50_000_000 })
    .rotate()
    .resize(SIDE, SIDE, { fit: 'inside', withoutEnlargement: true })
    .jpeg();
  const bytes = await onThreads(() => picture.toBuffer());
  return `data:image/jpeg;base64,${bytes.toString('base64')}`;
}
