import type { Backend } from '../core/area';
import { SERVICE, type RecordStore } from '../core/records';

/** A file with somebody's data. Only its owner gets an address that opens it, and it is gone after a day. */
type Export = { file: string; name: string };

const KEPT_MS = 86_400_000;

const exportsIn = (records: RecordStore) => records.of(SERVICE).many<Export>('data-exports');

type Services = Pick<Backend, 'records' | 'uploads'>;

/** The latest one of this user. */
export const exportOf = (records: RecordStore, userId: string) => exportsIn(records).find(userId);

/** An archive is written as it is made. */
type Content = { name: string } & ({ file: File } | { archive: AsyncIterable<Uint8Array> });

export async function keepExport({ records, uploads }: Services, userId: string, content: Content) {
  const file =
    'file' in content
      ? (await uploads.save(content.file, { isPrivate: true })).key
      : await uploads.writeArchive(content.archive);
  // Another one may have been finished while this was written.
  const before = exportOf(records, userId)?.file;
  exportsIn(records).put({ file, name: content.name }, { id: userId, at: Date.now() });
  if (before) await uploads.remove(before);
}

export async function dropExport({ records, uploads }: Services, userId: string) {
  const file = exportOf(records, userId)?.file;
  if (!file) return;
  exportsIn(records).remove(userId);
  await uploads.remove(file);
}

export async function dropOldExports({ records, uploads }: Services) {
  for (const { id, updated_at } of exportsIn(records).list()) {
    if (Date.parse(updated_at) <= Date.now() - KEPT_MS) await dropExport({ records, uploads }, id);
  }
}
