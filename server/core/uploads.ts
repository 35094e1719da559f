import { randomBytes } from 'node:crypto';
import { existsSync, mkdirSync, rmSync, statfsSync } from 'node:fs';
import { readdir, readFile, rename, rm, stat, writeFile } from 'node:fs/promises';
import { basename, join } from 'node:path';
import { openFileSeals } from './fileSeals';
import { textAtStart, typeOfBytes, typeOfName, type SentFile } from './fileTypes';
import type { OwnRecords } from './records';
import { refuse } from './refuse';
import { hasRoomFor, roomOf } from './room';
import { serveFolder } from './serveFolder';

const EXCERPT_LENGTH = 2000;
const LEFT_FOR_MEMBERS = 1024 ** 3;
/** On a full disk nobody could sign in, or say that they are ill. */
const LEFT_BY_FILES = LEFT_FOR_MEMBERS / 4;

type Upload = {
  name: string;
  size: number;
  mimeType: string;
  /** What a photo shows, as the camera said. */
  part?: string;
};

type Privacy = {
  /** Its address alone does not open it: see `addressOf`. */
  isPrivate?: boolean;
};

/** What somebody has sent, by the keys of the files. */
export const uploadsOf = (own: OwnRecords) => own.many<Upload>('uploads');

/** Keeps a file as somebody's own, so that it goes with all that is theirs. */
export async function keepFile(
  uploads: Uploads,
  own: OwnRecords,
  file: SentFile,
  { isPrivate, ...seen }: Pick<Upload, 'part'> & Privacy = {},
) {
  if (!hasRoomFor(roomOf(file), own)) refuse(413, '存放的文件已满，请先删除一些');
  const { key, ...upload } = await uploads.save(file, { isPrivate });
  uploadsOf(own).put({ ...upload, ...seen }, { id: key });
  return { key, ...upload };
}

/** Its address opens nothing any more. */
export async function dropFile(uploads: Uploads, own: OwnRecords, key: string) {
  await uploads.remove(key);
  if (uploadsOf(own).find(key)) uploadsOf(own).remove(key);
}

/** The part of a call that a file needs. */
type Receiving = { uploads: Uploads; visitor: OwnRecords; file: SentFile; origin: string };

/** Keeps the file that was sent for whoever sends it. */
export async function receiveFile({ uploads, visitor, file, origin }: Receiving, privacy?: Privacy) {
  const kept = await keepFile(uploads, visitor, file, privacy);
  return { ...kept, url: uploads.addressOf(kept.key, { origin }) };
}

export type Uploads = ReturnType<typeof openUploads>;

type Address = {
  origin: string;
  /** How the file is to be called where it is saved. */
  name?: string;
  /** So long a private one opens at least. */
  hours?: number;
};

/** Files of users. Nobody can guess the address of one, which is the only key to it unless it is private. */
export function openUploads(dataDir: string) {
  const folder = join(dataDir, 'uploads');
  const arriving = join(dataDir, 'uploads-arriving');
  // What the last end of the service left there would never be whole.
  rmSync(arriving, { recursive: true, force: true });
  for (const one of [folder, arriving]) mkdirSync(one, { recursive: true });
  const seals = openFileSeals(dataDir);

  function roomLeft(): number {
    const { bavail, bsize } = statfsSync(folder);
    return bavail * bsize;
  }

  async function* leavingRoom(content: Iterable<Uint8Array> | AsyncIterable<Uint8Array>) {
    for await (const piece of content) {
      if (roomLeft() < LEFT_BY_FILES) refuse(507, '服务开小差了，请稍后再试');
      yield piece;
    }
  }

  /** Under its key a file is there whole, or not at all. */
  async function write(key: string, content: Uint8Array | AsyncIterable<Uint8Array>) {
    const half = join(arriving, key);
    try {
      await writeFile(half, leavingRoom(content instanceof Uint8Array ? [content] : content));
      await rename(half, join(folder, key));
    } catch (error) {
      await rm(half, { force: true });
      throw error;
    }
  }

  return {
    async save(file: SentFile, { isPrivate }: Privacy = {}) {
      const bytes = await file.bytes();
      const { ending, mimeType, category } = typeOfBytes(bytes);
      const key = `${isPrivate ? PRIVATE : ''}${randomBytes(24).toString('hex')}.${ending}`;
      await write(key, bytes);
      const textExcerpt = ending === 'txt' ? textAtStart(bytes)?.slice(0, EXCERPT_LENGTH) : undefined;
      return { key, name: readName(file), size: file.size, mimeType, category, textExcerpt };
    },

    /** Keeps an archive of ours for one person, written piece by piece, however long it gets. */
    async writeArchive(content: AsyncIterable<Uint8Array>): Promise<string> {
      const key = `${PRIVATE}${randomBytes(24).toString('hex')}.zip`;
      await write(key, content);
      return key;
    },

    /** Where it lies on this machine. Undefined when there is no such file. */
    pathOf(key: string): string | undefined {
      const path = join(folder, key);
      return isKey(key) && existsSync(path) ? path : undefined;
    },

    /** Undefined when there is no such file. */
    async read(key: string) {
      if (!isKey(key)) return undefined;
      try {
        return { bytes: await readFile(join(folder, key)), mimeType: typeOfName(key).mimeType };
      } catch {
        return undefined;
      }
    },

    addressOf(key: string, { origin, name, hours = 1 }: Address): string {
      const query = new URLSearchParams({
        ...(name && { name }),
        ...(key.startsWith(PRIVATE) && seals.make(key, hours)),
      });
      return `${origin}/uploads/${key}${query.size ? `?${query}` : ''}`;
    },

    /** The pictures whose address alone opens them. */
    async openPictures() {
      const keys = (await readdir(folder)).filter((name) => isKey(name) && !name.startsWith(PRIVATE));
      const pictures = keys.filter((key) => typeOfName(key).category === 'image');
      return Promise.all(
        pictures.map(async (key) => ({ key, savedAt: (await stat(join(folder, key))).mtimeMs })),
      );
    },

    remove: async (key: string) => isKey(key) && rm(join(folder, key), { force: true }),

    /** The last of the room is for those who have an account, so that everybody can still sign in. */
    hasRoomForGuests: () => roomLeft() > LEFT_FOR_MEMBERS,

    /** A private file opens only by an address that still holds, and no file by a key that is written in another way. */
    opensBy(path: string, query: Record<string, string | undefined>): boolean {
      const key = basename(path);
      return isKey(key) && (!key.startsWith(PRIVATE) || seals.holds(key, query));
    },

    /** What users send never runs as a page of ours, and opens in place only where a screen shows it. */
    serve: serveFolder(folder, {
      under: '/uploads',
      headersOf(path, query) {
        const [key, { name }] = [basename(path), query];
        const isPrivate = key.startsWith(PRIVATE);
        const { mimeType, category } = typeOfName(path);
        const isShown = ['image', 'audio', 'video'].includes(category);
        const called = name ? `; filename*=UTF-8''${encodeURIComponent(name)}` : '';
        return {
          'content-type': mimeType,
          'content-disposition': (isShown ? 'inline' : 'attachment') + called,
          'content-security-policy': 'sandbox',
          'cache-control': isPrivate ? 'no-store' : 'private, max-age=31536000, immutable',
        };
      },
    }),
  };
}

const PRIVATE = 'private-';
const KEY = /(?:private-)?[0-9a-f]{48}\.[a-z0-9]+/g;
const isKey = (text: string) => text.match(KEY)?.[0] === text;

/** The files that a record names, wherever in it. */
export const filesIn = (record: unknown): string[] => [...new Set((JSON.stringify(record) ?? '').match(KEY))];

/** Phones percent-encode the name, browsers send it as it is. */
function readName({ name }: SentFile): string {
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}
