import './barcodeDetector';

import { scanFromURLAsync, type BarcodeScanningResult } from 'expo-camera';

import { withLocalFile } from './localFile';

/** What a code says, and its kind, such as "qr". */
export type ScannedCode = Pick<BarcodeScanningResult, 'type' | 'data'>;

/** The QR codes in a picture, as they are written. */
export async function readQrCodes(uri: string): Promise<ScannedCode[]> {
  if (!uri) return [];
  // Out of reach or damaged: for the user that is a picture without a code.
  return withLocalFile(uri, (file) => scanFromURLAsync(file, ['qr'])).catch(() => []);
}

/** The first QR code's text in a picture; null when none can be read. */
export async function decodeQrFromUri(uri: string): Promise<string | null> {
  const codes = await readQrCodes(uri);
  return codes.map(({ data }) => data.trim()).find(Boolean) ?? null;
}
