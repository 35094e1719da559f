/** A file as it was sent, all of it in memory; the runtime's `File` would copy it at each reading. */
export type SentFile = Pick<File, 'name' | 'size' | 'bytes' | 'text'>;

export type FileType = {
  ending: string;
  mimeType: string;
  category: 'image' | 'audio' | 'video' | 'document' | 'archive';
};

/** Told by the first bytes, read as Latin-1: what a client says of its file proves nothing. */
const TYPES: (FileType & { begins: RegExp })[] = [
  { begins: /^\x89PNG/, ending: 'png', mimeType: 'image/png', category: 'image' },
  { begins: /^\xff\xd8\xff/, ending: 'jpg', mimeType: 'image/jpeg', category: 'image' },
  { begins: /^GIF8/, ending: 'gif', mimeType: 'image/gif', category: 'image' },
  { begins: /^RIFF.{4}WEBP/s, ending: 'webp', mimeType: 'image/webp', category: 'image' },
  { begins: /^.{4}ftyp(heic|heix|mif1)/s, ending: 'heic', mimeType: 'image/heic', category: 'image' },
  { begins: /^.{4}ftypavif/s, ending: 'avif', mimeType: 'image/avif', category: 'image' },
  { begins: /^.{4}ftypM4A/s, ending: 'm4a', mimeType: 'audio/mp4', category: 'audio' },
  { begins: /^.{4}ftyp/s, ending: 'mp4', mimeType: 'video/mp4', category: 'video' },
  { begins: /^.E\xdf\xa3/s, ending: 'webm', mimeType: 'video/webm', category: 'video' },
  { begins: /^(ID3|\xff[\xf2\xf3\xfb])/, ending: 'mp3', mimeType: 'audio/mpeg', category: 'audio' },
  { begins: /^\xff[\xf1\xf9]/, ending: 'aac', mimeType: 'audio/aac', category: 'audio' },
  { begins: /^RIFF.{4}WAVE/s, ending: 'wav', mimeType: 'audio/wav', category: 'audio' },
  { begins: /^OggS/, ending: 'ogg', mimeType: 'audio/ogg', category: 'audio' },
  { begins: /^#!AMR/, ending: 'amr', mimeType: 'audio/amr', category: 'audio' },
  { begins: /^%PDF/, ending: 'pdf', mimeType: 'application/pdf', category: 'document' },
  { begins: /^PK/, ending: 'zip', mimeType: 'application/zip', category: 'archive' },
];

const TEXT: FileType = { ending: 'txt', mimeType: 'text/plain; charset=utf-8', category: 'document' };
const OTHER: FileType = { ending: 'bin', mimeType: 'application/octet-stream', category: 'document' };

/** In bytes: enough to tell a text by, however long it goes on. */
const START = 64 * 1024;

export const textAtStart = (bytes: Uint8Array) => readUtf8(bytes.subarray(0, START), { isCut: true });

export function typeOfBytes(bytes: Uint8Array): FileType {
  const start = Buffer.from(bytes.subarray(0, 16)).toString('latin1');
  return TYPES.find(({ begins }) => begins.test(start)) ?? (textAtStart(bytes) === undefined ? OTHER : TEXT);
}

export function typeOfName(name: string): FileType {
  return [...TYPES, TEXT].find(({ ending }) => name.endsWith(`.${ending}`)) ?? OTHER;
}

/** Undefined for bytes that are no text. */
export function readUtf8(bytes: Uint8Array, { isCut = false } = {}): string | undefined {
  if (bytes.includes(0)) return undefined;
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes, { stream: isCut });
  } catch {
    return undefined;
  }
}
