import { scanFromURLAsync } from 'expo-camera';
import { Directory, File, Paths } from 'expo-file-system';

/** The first QR code's text in a picture; null when none can be read. */
export async function decodeQrFromUri(uri: string): Promise<string | null> {
  if (!uri) return null;
  try {
    if (!/^https?:\/\//i.test(uri)) return await scan(uri);
    const copy = await download(uri);
    try {
      return await scan(copy.uri);
    } finally {
      copy.delete();
    }
  } catch {
    // Out of reach or damaged: for the user that is a picture without a code.
    return null;
  }
}

async function scan(uri: string): Promise<string | null> {
  const codes = await scanFromURLAsync(uri, ['qr']);
  return codes.map(({ data }) => data.trim()).find(Boolean) ?? null;
}

/** The phone's reader takes local files alone. */
async function download(url: string): Promise<File> {
  const folder = new Directory(Paths.cache, 'qrscan');
  folder.create({ intermediates: true, idempotent: true });
  const name = url.split('?')[0].split('/').at(-1) || 'image.jpg';
  const file = new File(folder, `${Date.now()}_${name.replace(/[^A-Za-z0-9._-]/g, '_')}`);
  return File.downloadFileAsync(url, file);
}
