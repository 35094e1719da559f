/** Finer pictures only take longer. */
const MOST_PIXELS = 1_000_000;

/** The browsers' own reader of codes, for QR codes, where a browser has none. */
class QrDetector {
  async detect(picture: ImageBitmap) {
    const { default: jsQR } = await import('jsqr');
    const scale = Math.min(1, Math.sqrt(MOST_PIXELS / (picture.width * picture.height)));
    const [width, height] = [picture.width, picture.height].map((side) => Math.round(side * scale));
    const canvas = new OffscreenCanvas(width, height).getContext('2d')!;
    canvas.drawImage(picture, 0, 0, width, height);
    const code = jsQR(canvas.getImageData(0, 0, width, height).data, width, height);
    if (!code) return [];
    const { topLeftCorner, topRightCorner, bottomRightCorner, bottomLeftCorner } = code.location;
    const cornerPoints = [topLeftCorner, topRightCorner, bottomRightCorner, bottomLeftCorner].map(
      ({ x, y }) => ({ x: x / scale, y: y / scale }),
    );
    const [xs, ys] = [cornerPoints.map(({ x }) => x), cornerPoints.map(({ y }) => y)];
    const [left, top] = [Math.min(...xs), Math.min(...ys)];
    const boundingBox = new DOMRect(left, top, Math.max(...xs) - left, Math.max(...ys) - top);
    return [{ format: 'qr_code', rawValue: code.data, boundingBox, cornerPoints }];
  }
}

// Without it the camera package would load its reader from a public host, and run it.
if (!('BarcodeDetector' in globalThis)) Object.assign(globalThis, { BarcodeDetector: QrDetector });
