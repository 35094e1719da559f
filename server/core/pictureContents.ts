import type { SentFile } from './fileTypes';
import { picturePixels } from './picturePixels';

const SIDE = 24;
const SKIN_SHARE = 0.2;

/** Goes by the colour of skin, which is all that can be told without a model. */
export async function showsPerson(file: SentFile): Promise<boolean> {
  const pixels = await picturePixels(file, (picture) => picture.resize(SIDE, SIDE, { fit: 'fill' }));
  let skin = 0;
  for (let at = 0; at < pixels.length; at += 3) {
    const [red, green, blue] = pixels.subarray(at, at + 3);
    if (red > 95 && red - green > 15 && green > blue && green > 40) skin += 1;
  }
  return skin / SIDE ** 2 > SKIN_SHARE;
}
