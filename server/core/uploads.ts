import { randomBytes } from 'node:crypto';
import { mkdirSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { readUtf8, typeOfBytes, typeOfName } from './fileTypes';
import { serveFolder } from './serveFolder';

const EXCERPT_LENGTH = 2000;

export type Uploads = ReturnType<typeof openUploads>;

/** Files of users. A file's address is the only key to it, so nobody can guess one. */
export function openUploads(dataDir: string) {
  const folder = join(dataDir, 'uploads');
  mkdirSync(folder, { recursive: true });

  return {
    async save(file: File) {
      const bytes = await file.bytes();
      const { ending, mimeType, category } = typeOfBytes(bytes);
      const key = `${randomBytes(24).toString('hex')}.${ending}`;
      await writeFile(join(folder, key), bytes);
      const textExcerpt = ending === 'txt' ? readUtf8(bytes)?.slice(0, EXCERPT_LENGTH) : undefined;
      return { key, name: readName(file), size: file.size, mimeType, category, textExcerpt };
    },

    /** Undefined when there is no such file. */
    async read(key: string) {
      if (!/^[0-9a-f]{48}\.[a-z0-9]+$/.test(key)) return undefined;
      try {
        return { bytes: await readFile(join(folder, key)), mimeType: typeOfName(key).mimeType };
      } catch {
        return undefined;
      }
    },

    /** What users send never runs as a page of ours, and opens in place only where a screen shows it. */
    serve: serveFolder(folder, {
      under: '/uploads',
      headersOf(path) {
        const { mimeType, category } = typeOfName(path);
        const isShown = ['image', 'audio', 'video'].includes(category);
        return {
          'content-type': mimeType,
          'content-disposition': isShown ? 'inline' : 'attachment',
          'content-security-policy': 'sandbox',
          'cache-control': 'private, max-age=31536000, immutable',
        };
      },
    }),
  };
}

/** Phones percent-encode the name, browsers send it as it is. */
function readName({ name }: File): string {
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}
