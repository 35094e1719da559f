import { Directory, File, Paths } from 'expo-file-system';

/** Lets a picture from the network be used where the phone takes only files of its own. */
export async function withLocalFile<T>(
  uri: string,
  take: (uri: string) => Promise<T>,
  name = nameIn(uri),
): Promise<T> {
  if (!/^https?:\/\//i.test(uri)) return take(uri);
  const folder = new Directory(Paths.cache, 'pictures');
  folder.create({ intermediates: true, idempotent: true });
  const copy = new File(folder, name);
  try {
    await File.downloadFileAsync(uri, copy);
    return await take(copy.uri);
  } finally {
    if (copy.exists) copy.delete();
  }
}

function nameIn(uri: string): string {
  const name = uri.split(/[?#]/)[0].split('/').at(-1) || 'image.jpg';
  return `${Date.now()}_${name.replace(/[^A-Za-z0-9._-]/g, '_')}`;
}
