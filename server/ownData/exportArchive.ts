import { Readable } from 'node:stream';
import { ZipFile } from 'yazl';
import { typeOfName } from '../core/fileTypes';
import type { Kept, OwnRecords } from '../core/records';
import { uploadsOf, type Uploads } from '../core/uploads';

type Sent = Kept<{ name: string }>;

/** Where a file lies in the archive: under its own name, apart from others that are called the same. */
export function placeOf({ id, name }: Sent): string {
  const { ending } = typeOfName(id);
  const readable = name.replaceAll(/[\\/:*?"<>|\p{Cc}]/gu, '_').slice(-80);
  const isWhole = readable.toLowerCase().endsWith(`.${ending}`);
  return `files/${id.replace('private-', '').slice(0, 8)}-${readable}${isWhole ? '' : `.${ending}`}`;
}

/** What somebody has told, as one text, with all files that they have sent, piece by piece: they can be very large. */
export function archiveOf(
  own: OwnRecords,
  uploads: Uploads,
  { name, text }: { name: string; text: AsyncIterable<string> },
): AsyncIterable<Uint8Array> {
  const zip = new ZipFile();
  const written = Readable.from(text, { objectMode: false });
  const output = Readable.from(zip.outputStream as AsyncIterable<Uint8Array>);
  written.on('error', (error) => output.destroy(error));
  zip.on('error', (error) => output.destroy(error as Error));
  zip.addReadStream(written, name);
  for (const file of uploadsOf(own).list()) {
    const path = uploads.pathOf(file.id);
    // Pictures and recordings are small already.
    if (path) zip.addFile(path, placeOf(file), { compress: false, mtime: new Date(file.created_at) });
  }
  zip.end();
  return output;
}
