import jsQR from 'jsqr';

/** Finer pictures only take longer. */
const MOST_PIXELS = 1_500_000;

export async function decodeQrFromUri(uri: string): Promise<string | null> {
  if (!uri) return null;
  try {
    const picture = await createImageBitmap(await (await fetch(uri)).blob());
    const scale = Math.min(1, Math.sqrt(MOST_PIXELS / (picture.width * picture.height)));
    const [width, height] = [picture.width, picture.height].map((side) => Math.round(side * scale));
    const canvas = new OffscreenCanvas(width, height).getContext('2d')!;
    canvas.drawImage(picture, 0, 0, width, height);
    const code = jsQR(canvas.getImageData(0, 0, width, height).data, width, height);
    return code?.data.trim() || null;
  } catch {
    // Out of reach or damaged: for the user that is a picture without a code.
    return null;
  }
}
