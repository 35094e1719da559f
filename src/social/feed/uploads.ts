import { uploadTo } from '@/core/requests/callServer';

const MIME_TYPES = new Map([
  ['png', 'image/png'],
  ['webp', 'image/webp'],
  ['gif', 'image/gif'],
  ['jpg', 'image/jpeg'],
  ['jpeg', 'image/jpeg'],
  ['m4a', 'audio/m4a'],
  ['mp3', 'audio/mpeg'],
  ['wav', 'audio/wav'],
]);

export const mimeOfExt = (extension: string, fallback: string): string =>
  MIME_TYPES.get(extension.toLowerCase()) ?? fallback;

type Ending = { extension: string; type: string };

/** Brings a local file to the server and gives its address; null when it did not get there. */
async function upload(uri: string, label: string, missing: Ending): Promise<string | null> {
  const extension = /\.([^./?]+)(\?[^.]*)?$/.exec(uri)?.[1].toLowerCase() ?? missing.extension;
  const mark = Math.random().toString(36).slice(2, 8).padEnd(6, '0');
  const name = `${label}-${Date.now()}-${mark}.${extension}`;
  try {
    const type = mimeOfExt(extension, missing.type);
    return (await uploadTo<{ url?: string } | null>('/upload', { uri, name, type }))?.url ?? null;
  } catch {
    return null;
  }
}

export const uploadPostImage = (uri: string): Promise<string | null> =>
  upload(uri, 'qc-post', { extension: 'jpg', type: 'image/jpeg' });

/** For a message, or a picture that is shared with others. The name that a file is shown under travels with its message. */
export const uploadDmMedia = (uri: string, kind: 'image' | 'voice' | 'file'): Promise<string | null> =>
  upload(
    uri,
    `qc-dm-${kind}`,
    kind === 'voice'
      ? { extension: 'm4a', type: 'audio/m4a' }
      : { extension: 'jpg', type: 'application/octet-stream' },
  );
