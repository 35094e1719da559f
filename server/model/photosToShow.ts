import { partNamed } from '../inspection/inspection';
import { onThreads } from '../core/inTurns';
import { showsPerson } from '../core/pictureContents';
import type { OwnRecords } from '../core/records';
import { uploadsOf, type Uploads } from '../core/uploads';

const SIDE = 1024;
const MOST_PIXELS = 50_000_000;

/** No face leaves the machine: of people only their tongues and hands are shown. */
export const isShown = (part = ''): boolean => ['tongue', 'hand'].includes(partNamed(part) ?? '');

/** Somebody's own pictures as they travel to the model: small, and without the place and time that cameras write into them. */
export async function photosToShow(
  { own, uploads }: { own: OwnRecords; uploads: Uploads },
  keys: readonly string[],
): Promise<string[]> {
  const { default: sharp } = await import('sharp');
  const shown = await Promise.all(
    keys.map(async (key) => {
      const kept = uploadsOf(own).find(key);
      const file = kept && (await uploads.read(key));
      if (!file) return [];
      const sent = new File([new Uint8Array(file.bytes)], kept.name);
      if (!isShown(kept.part) && (await showsPerson(sent))) return [];
      const picture = sharp(file.bytes, { limitInputPixels: MOST_PIXELS })
        .rotate()
        .resize(SIDE, SIDE, { fit: 'inside', withoutEnlargement: true })
        .jpeg();
      const bytes = await onThreads(() => picture.toBuffer());
      return `data:image/jpeg;base64,${bytes.toString('base64')}`;
    }),
  );
  return shown.flat();
}
